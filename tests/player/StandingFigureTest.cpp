/*
 * Dresses a standing figure and checks that its callback says whether the avatar could be drawn.
 * The answer comes while frames run, and undress() in the meantime has to silence it.
 */
#include "player/avatar/StandingFigure.h"

#include "core/Constants.h"
#include "player/avatar/AvatarCreator.h"
#include "ui/UiTest.h"

namespace quorbel {
namespace {

class StandingFigureTest : public UiTest {
 protected:
  StandingFigureTest() {
    while (!AvatarCreator::instance().complete()) frame();
  }
  void dress(const std::string& avatar) {
    figure_->dress(avatar, 0.5, {listener_.get(), [this](bool isThere) {
                                   listener_->log.push_back(isThere ? "there" : "missing");
                                 }});
  }
  void waitForAnswer() {
    // The limit of 500 frames turns an answer that never comes into a failed comparison instead of
    // an endless loop.
    for (int i = 0; i < 500 && listener_->log.empty(); ++i) frame();
  }
  std::shared_ptr<StandingFigure> figure_ = make<StandingFigure>(StandingFigure::LEFT);
};

TEST_F(StandingFigureTest, OnlyWhoCanBeDrawnComes) {
  const std::pair<std::string, const char*> cases[] = {
      {Constants::AVATARS[1], "there"}, {"", "missing"}, {"v3x", "missing"}, {"photo.png", "missing"}};
  for (const auto& [avatar, answer] : cases) {
    // Takes off the figure of the case before, which could otherwise pass for the new one.
    figure_->undress();
    dress(avatar);
    waitForAnswer();
    EXPECT_EQ(heard(), Words{answer}) << avatar;
    EXPECT_EQ(figure_->isDressed(), answer == std::string("there")) << avatar;
  }
}

TEST_F(StandingFigureTest, WhoIsSentAwayWhileHeIsDrawnStaysAway) {
  dress(Constants::AVATARS[1]);
  // No frame has run since dress(), so the drawing is still to come and half a second is left for
  // it to show up wrongly.
  figure_->undress();
  frames(0.5);
  EXPECT_EQ(heard(), Words{});
  EXPECT_FALSE(figure_->isDressed());
}

}  // namespace
}  // namespace quorbel
