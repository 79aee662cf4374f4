/*
 * Feeds touches to a PanelMotion without a stage and checks where the panel goes. drag() follows
 * the finger and moves the offset, then release() picks the next state from the place reached, the
 * speed and whether it was a tap.
 */
#include "profile/settings/PanelMotion.h"

#include <gtest/gtest.h>

using namespace quorbel;

namespace {

constexpr auto CLOSED = PanelState::Closed, FAST = PanelState::Fast, FULL = PanelState::Full;

// A panel with a column of 120 and a page of 440: its places are 0, -120 and -560.
TEST(PanelMotionTest, TheFingerDecidesByPlaceAndByItsSpeed) {
  // A slow pull goes to the nearest place. The borders lie halfway, at -60 and -340, so -59 stays
  // closed and -341 opens the page. Beyond 500 points a second it is a flick: 60 points in 0.1
  // seconds make 600 and open the page, while 62.5 in 0.125 make exactly 500 and don't.
  const struct {
    const char* what;
    PanelState from;
    double way, seconds;
    PanelState to;
  } cases[] = {
      {"hardly pulled", CLOSED, -59, 1, CLOSED},
      {"to the column", CLOSED, -61, 1, FAST},
      {"near the page", CLOSED, -339, 1, FAST},
      {"to the page", CLOSED, -341, 1, FULL},
      {"a flick from closed goes by its place", CLOSED, -100, 0.01, FAST},
      {"a flick opens the page", FAST, -60, 0.1, FULL},
      {"500 points a second are no flick", FAST, -62.5, 0.125, FAST},
      {"a flick back to the column", FULL, 200, 0.1, FAST},
      {"a flick past the column closes", FULL, 530, 0.1, CLOSED},
      {"slowly back", FULL, 200, 1, FULL},
      {"pushed in", FAST, 100, 1, CLOSED},
  };
  for (const auto& c : cases) {
    PanelMotion panel(120, 440);
    panel.state = c.from;
    panel.offset = panel.placeOf(c.from);
    Touch touch{TouchPhase::Began, {600, 500}, {600, 500}, 10, 10};
    panel.drag(touch);
    touch = {TouchPhase::Moved, {600 + c.way, 500}, {600, 500}, 10 + c.seconds, 10};
    panel.drag(touch);
    EXPECT_DOUBLE_EQ(panel.offset, panel.placeOf(c.from) + c.way) << c.what;
    // Both points are made equal so that lifting the finger adds no further way to the offset.
    touch.phase = TouchPhase::Ended, touch.previousGlobal = touch.global;
    panel.drag(touch);
    EXPECT_EQ(panel.release(touch, true), c.to) << c.what;
  }
}

TEST(PanelMotionTest, ATapOpensAndClosesAlsoWithAnUnsteadyFinger) {
  PanelMotion panel(120, 440);
  Touch touch{TouchPhase::Began, {600, 500}, {600, 500}, 10, 10};
  panel.drag(touch);
  // The finger slips by 18 points across and 10 down within 0.1 seconds, which must still count as
  // a tap.
  touch = {TouchPhase::Ended, {582, 510}, {600, 500}, 10.1, 10};
  panel.drag(touch);
  EXPECT_EQ(panel.release(touch, true), FAST);
  EXPECT_EQ(panel.release(touch, false), std::nullopt);  // beside the tab
  panel.state = FULL;
  EXPECT_EQ(panel.release(touch, true), CLOSED);
}

}  // namespace
