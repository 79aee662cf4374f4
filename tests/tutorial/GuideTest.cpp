/*
 * Lets the guide rise, speak, point and leave, and checks which touches send her on. call() gives
 * her the messages and puts her on the stage, frames() lets her move, and tap() answers her. The
 * tests then compare step_, the message shown last, and isThere(), whether she is still on the
 * stage. Two further tests look at the pointing finger alone and at the texts.
 */
#include <cmath>

#include "support/partIn.h"
#include "tutorial/Tutorial.h"
#include "tutorial/overlay/FTUEPopup.h"
#include "ui/UiTest.h"

using namespace quorbel;

namespace {

// Seconds to wait until she has risen and speaks, and until she has gone.
constexpr double RISES = 1.7, GOES = 0.9;
constexpr Rectangle TARGET{270, 500, 100, 100};

class GuideTest : public UiTest {
 protected:
  GuideTest() : UiTest(640, 1136, {"tutorial"}) {}

  void call(std::vector<GuideStep> steps) {
    // Replaces any onShown that a step came with. step_ stays -1 until the first message is shown.
    for (std::size_t i = 0; i < steps.size(); ++i) steps[i].onShown = [this, i] { step_ = int(i); };
    step_ = -1;
    guide_->data({FTUEPopup::STEPS(std::move(steps))});
    stage_->addChild(guide_->asset());
    frame();
  }
  bool isThere() const { return guide_->asset()->stage(); }

  std::shared_ptr<FTUEPopup> guide_ = make<FTUEPopup>();
  int step_ = -1;
};

TEST_F(GuideTest, EachTouchLeadsToTheNextMessageOnceSheSpeaks) {
  call({{.id = "a"}, {.id = "b"}});
  // She is still rising, so this touch is not counted: message 0 is still the one shown after
  // RISES.
  tap(320, 100);
  frames(RISES);
  EXPECT_EQ(step_, 0);
  tap(320, 100);
  EXPECT_EQ(step_, 1);
  tap(320, 100);
  EXPECT_TRUE(isThere());
  frames(GOES);
  EXPECT_FALSE(isThere());
  tap(320, 100);  // she no longer listens
  EXPECT_EQ(step_, 1);
}

TEST_F(GuideTest, ACallThatComesInDoesNotSendHerOn) {
  call({{.id = "a"}, {.id = "b"}});
  frames(RISES);
  finger(WindowEvent::Kind::TouchBegan, 320, 100);
  // The touch is taken away between its beginning and its end, so its end is no tap and message 0
  // stays.
  stage_->takeTouch(*stage_);
  finger(WindowEvent::Kind::TouchEnded, 320, 100);
  EXPECT_EQ(step_, 0);
  tap(320, 100);
  EXPECT_EQ(step_, 1);
}

TEST_F(GuideTest, AHandInvitesWhereverAnyTouchLeadsOn) {
  const auto invites = [this] {
    const auto sign = partIn(*guide_->asset(), "touch sign");
    return sign->visible() && sign->alpha() > 0;
  };
  call({{.id = "a"}, {.id = "b", .pointer = BasePointer::T_FINGER, .target = TARGET}});
  frames(RISES);
  EXPECT_FALSE(invites());  // the player reads
  frames(1.5);
  EXPECT_TRUE(invites());
  // Leads on to the step with a finger. That one wants its target touched, so no hand may invite
  // to touch just anywhere.
  tap(320, 100);
  frames(1.5);
  EXPECT_FALSE(invites());
}

TEST_F(GuideTest, AFingerWantsItsTargetTouched) {
  call({{.pointer = BasePointer::T_FINGER, .target = TARGET}});
  // A step without an id has nothing to say, so it is shown in the first frame, without the wait
  // for RISES.
  EXPECT_EQ(step_, 0);
  tap(370, 550);  // its right edge lies outside
  frames(GOES);
  EXPECT_TRUE(isThere());
  // The left and upper edges belong to the target, unlike the right one at 270 + 100 = 370.
  tap(270, 500);
  frames(GOES);
  EXPECT_FALSE(isThere());
}

TEST_F(GuideTest, SentAwayWhileSheRisesSheSaysNothingAndFreesTheStage) {
  call({{.id = "a"}});
  frames(0.5);
  EXPECT_FALSE(stage_->takesTouches());
  // The stage must take touches again at once, not when she has sunk out of sight. Her message
  // must not appear afterwards either, so step_ is still -1.
  guide_->hide();
  EXPECT_TRUE(stage_->takesTouches());
  frames(RISES);
  EXPECT_FALSE(isThere());
  EXPECT_EQ(step_, -1);
}

TEST_F(GuideTest, TheFingerTapsOnTheMiddleOfItsTargetAndSlidesAlongIt) {
  // The tapping finger starts beside its target and reaches the middle, 270 + 50 and 500 + 50,
  // after M_PI / 6 seconds. The slider goes from 0.8 to 0.16 of the width, 512 to 102.4 of 640, at
  // half of the height.
  const struct {
    BasePointer::Data data;
    double seconds;
    Point tip;
  } cases[] = {
      {{BasePointer::T_FINGER, {270, 500, 100, 100}}, 0, {338.1, 617.6}},
      {{BasePointer::T_FINGER, {270, 500, 100, 100}}, M_PI / 6, {320, 550}},
      {{BasePointer::T_SLIDER, {0, 568, 640, 1}}, 0, {512, 568.5}},
      {{BasePointer::T_SLIDER, {0, 568, 640, 1}}, M_PI / 2, {102.4, 568.5}},
  };
  const auto finger = make<FingerPointer>();
  stage_->addChild(finger);
  for (const auto& c : cases) {
    finger->data(c.data);
    finger->show();
    frames(c.seconds);
    EXPECT_NEAR(finger->tip().x, c.tip.x, 4);  // it stops when it is nearly there
    EXPECT_NEAR(finger->tip().y, c.tip.y, 1);
  }
}

// Whoever writes the texts anew must leave the names in their order, and the lines that have a token.
TEST_F(GuideTest, TheTextsHaveWhatIsFilledIn) {
  const auto parser = make<TutorialParser>("ftuetexts.xml");
  parser->load();
  const TutorialTexts texts(parser->strings());
  const struct {
    const char* id;
    std::vector<const char*> marks;
  } cases[] = {{"FTUE-G2-01", {"[THEME]"}},
               {"FTUE-G2-02", {"[NAME]", "[THEME]"}},
               {"FTUE-K1-02", {"\n", "\n"}},
               {"FTUE-O3-01", {"[NAME]"}},
               {"FTUE-Q2-01", {"[ENERGY]"}},
               {"FTUE-Q2-02", {"[ENERGY]"}},
               {"NPC_THEME_SELECTION01-01", {"[OPPONENT_NAME]", "[PLAYER_THEME]", "[OPPONENT_THEME]"}},
               {"NPC_THEME_SELECTION01-02", {"[OPPONENT_THEME]", "[OPPONENT_NAME]", "[PLAYER_THEME]"}},
               {"NPC_THEME_SELECTION01-03", {"[OPPONENT_NAME]", "[OPPONENT_THEME]", "[PLAYER_THEME]"}},
               {"NPC_THEME_SELECTION01-04", {"[OPPONENT_THEME]", "[PLAYER_THEME]"}}};
  for (const auto& c : cases) {
    std::size_t at = 0;
    for (const char* mark : c.marks) {
      // The search goes on behind the mark found before, so the order counts and two line breaks
      // must be two different ones.
      at = texts.getString(c.id).find(mark, at);
      EXPECT_NE(at, std::string::npos) << c.id << " " << mark;
      // After a miss, npos + 1 would wrap to 0 and search from the start again. The limit puts the
      // search at the end of the text instead, so the marks that follow fail too.
      at = std::min(at, texts.getString(c.id).size() - 1) + 1;
    }
  }
}

}  // namespace
