#include "UiTest.h"
#include "ui/buttons/AnswerButton.h"
#include "ui/buttons/ButtonBig.h"
#include "ui/buttons/CheckBoxButton.h"
#include "ui/buttons/IconAndTextButton.h"
#include "ui/buttons/LabelScale9Button.h"
#include "ui/motion/AppearAnimation.h"
#include "ui/motion/BlinkAnimation.h"
#include "ui/motion/ClickAnimation.h"
#include "ui/motion/FadeAnimation.h"
#include "ui/motion/ParticleAnim.h"
#include "ui/motion/PopIn.h"
#include "ui/motion/TemporaryJellyClickAnimation.h"
#include "ui/motion/ZoomAmination.h"

using namespace quorbel;

namespace {

class AnimationTest : public UiTest {
 protected:
  AnimationTest() {
    target_->addChild(make<Quad>(200, 100));
    target_->place(100, 100);
    stage_->addChild(target_);
  }
  void expectAtHome(const std::string& what) {
    EXPECT_NEAR(target_->x(), 100, 0.01) << what;
    EXPECT_NEAR(target_->y(), 100, 0.01) << what;
    EXPECT_NEAR(target_->scaleX(), 1, 1e-6) << what;
  }
  // Presses in the middle, moves and lifts the finger.
  void press(double toX, double toY) {
    finger(Kind::TouchBegan, 200, 150);
    frames(0.2);
    finger(Kind::TouchMoved, toX, toY);
    finger(Kind::TouchEnded, toX, toY);
  }

  SpritePtr target_ = make<Sprite>();
};

TEST_F(AnimationTest, PartsPopInAfterOneAnotherAndStandWhereTheyStood) {
  const auto pops = make<PopIn>();
  const auto second = make<Quad>(50, 50);
  stage_->addChild(second);
  pops->add(target_);
  pops->add(second);
  for (const double watched : {0.1, 1.0}) {  // the first time it is cut short
    pops->hold();
    EXPECT_EQ(target_->alpha(), 0);
    pops->start();
    frames(0.1);
    EXPECT_EQ(target_->alpha(), 1);
    EXPECT_EQ(second->alpha(), 0);
    EXPECT_NEAR(target_->bounds(nullptr).centre().x, 200, 0.01);
    frames(watched);
  }
  expectAtHome("popped in");
  EXPECT_EQ(second->alpha(), 1);
}

TEST_F(AnimationTest, WhatHasWeightIsHeldBackAndLandsWhereItStood) {
  const auto pops = make<PopIn>();
  int landed = 0;
  pops->addHeavy(target_, {listener_.get(), [&] { ++landed; }});
  for (const double watched : {0.1, 1.0}) {  // the first time it is cut short
    pops->hold();
    expectAtHome("held");
    EXPECT_EQ(target_->alpha(), 0);
    pops->start();
    frames(0.1);
    EXPECT_EQ(target_->alpha(), 1);
    EXPECT_LT(target_->bounds(nullptr).bottom(), 200);  // up in the air
    frames(watched);
  }
  expectAtHome("landed");
  EXPECT_EQ(landed, 2);  // whoever waits for that hears of it each time
}

TEST_F(AnimationTest, ATapClicksOnceTheTargetHasSprungBack) {
  const struct {
    const char* what;
    double x, y;
    bool clicks;
  } cases[] = {{"tap", 220, 160, true}, {"drag", 200, 171, false}, {"lifted beside it", 320, 150, false}};
  auto jelly = make<JellyClickAnimation>();  // presses count before it breathes
  auto temporary = make<TemporaryJellyClickAnimation>();
  auto tween = make<ClickAnimation>();
  for (std::shared_ptr<BaseAnimation> kind :
       std::initializer_list<std::shared_ptr<BaseAnimation>>{jelly, temporary, tween}) {
    kind->init(target_.get(), 0.8, "lightEaseOutElastic");
    kind->addEventListener("click", listener_->notes<const Event&>("click"));
    for (const auto& c : cases) {
      press(c.x, c.y);
      frames(0.75);
      EXPECT_EQ(heard(), Words{}) << c.what;
      frames(2.5);
      EXPECT_EQ(heard(), c.clicks ? Words{"click"} : Words{}) << c.what;
      expectAtHome(c.what);
    }
    kind->dispose();
    press(200, 150);
    frames(2.5);  // the next tap is no second one
    EXPECT_EQ(heard(), Words{});
  }
}

TEST_F(AnimationTest, BreathingKeepsMiddleAndArea) {
  auto breath = make<JellyAnimation>();
  breath->init(target_.get());
  breath->start();
  double widest = 0, narrowest = 9;
  for (int i = 0; i < 130; ++i) {
    frame();
    widest = std::max(widest, target_->scaleX()), narrowest = std::min(narrowest, target_->scaleX());
    EXPECT_NEAR(target_->scaleX() * target_->scaleY(), 1, 1e-9);
    EXPECT_NEAR(target_->bounds(nullptr).centre().x, 200, 1e-6);
  }
  EXPECT_NEAR(widest, 1.05, 0.001);
  EXPECT_NEAR(narrowest, 1, 0.001);
}

TEST_F(AnimationTest, WidgetsPopInAboutTheirMiddleWhateverSizeTheyReport) {
  const std::pair<const char*, DisplayPtr> widgets[] = {
      {"big", make<ButtonBig>("OK")},
      {"label", make<LabelScale9Button>("OK", "button_popup")},
      {"icon", make<IconAndTextButton>("icon_tick", "button_popup", "OK")},
      {"check box", make<CheckBoxButton>("Son")},
      {"answer", make<AnswerButton>(AnswerButton::TYPE_DUO)}};
  for (const auto& [what, widget] : widgets) {
    widget->place(60, 300);
    stage_->addChild(widget);
    frame();
    const Point middle = widget->bounds(nullptr).centre();
    auto pop = make<AppearAnimation>();
    pop->init(widget.get(), 0.4, "linear");
    pop->start();
    frames(0.2);
    EXPECT_LT(widget->bounds(nullptr).width, 420) << what;
    EXPECT_NEAR(widget->bounds(nullptr).centre().x, middle.x, 1) << what;
    EXPECT_NEAR(widget->bounds(nullptr).centre().y, middle.y, 1) << what;
    frames(0.3);
    EXPECT_NEAR(widget->x(), 60, 0.01) << what;
    EXPECT_NEAR(widget->y(), 300, 0.01) << what;
  }
}

TEST_F(AnimationTest, AnInterruptedAppearanceEndsCentred) {
  auto pop = make<AppearAnimation>();
  auto run = [&](double from, double to) {
    pop->init(target_.get(), 0.8, "easeOutElastic", listener_->notes<BaseAnimation&>("done"));
    pop->startScale(from);
    pop->endScale(to);
    pop->start();
  };
  run(0.1, 1);
  frames(0.1);
  run(target_->scaleX(), 0.5);
  frames(0.2);
  run(target_->scaleX(), 1);
  frames(1);
  EXPECT_EQ(heard(), Words{"done"});
  expectAtHome("after three runs");
}

TEST_F(AnimationTest, ItRunsToItsEndWhoeverLetsGoOfIt) {
  auto fade = make<FadeAnimation>();
  std::string type;
  fade->init(target_.get(), 0.5, "linear",
             {listener_.get(), [&](const Params& bag) { type = bag.get(FadeAnimation::TYPE); }});
  target_->alpha(0.4);
  fade->hide();
  fade = nullptr;
  frame(0.25);
  EXPECT_NEAR(target_->alpha(), 0.2, 0.01);
  frames(0.3);
  EXPECT_FALSE(target_->visible());
  EXPECT_EQ(type, FadeAnimation::COMPLETE_HIDE);
}

TEST_F(AnimationTest, APulseSettlesAtItsOwnSize) {
  auto pulse = make<ZoomAmination>();
  pulse->init(target_.get());
  pulse->start();
  frames(0.5);
  EXPECT_NEAR(target_->scaleX(), 1.15, 0.005);
  pulse->stop();
  EXPECT_TRUE(pulse->stopped());
  frames(0.3);
  EXPECT_GT(target_->scaleX(), 1.05);
  frames(0.4);
  EXPECT_FALSE(pulse->stopped());
  expectAtHome("settled");
}

TEST_F(AnimationTest, ALightSweepsIn26FramesThenWaits) {
  auto light = make<BlinkAnimation>("avatar_background", Rectangle{0, 0, 200, 100}, 1);
  light->init(target_.get(), 0.9);
  light->startWithDelay(0.5);
  frames(0.5);
  EXPECT_EQ(light->blink()->width(), 0);
  int shining = 0;
  for (int i = 0; i < 60; ++i) {
    const Rectangle before = light->blink()->bounds(nullptr);
    frame();
    shining += light->blink()->bounds(nullptr) != before;
  }
  EXPECT_NEAR(shining, 26, 1);
}

TEST_F(AnimationTest, StarsLeaveTheStageWhenTheLastHasGone) {
  auto stars = make<ParticleAnim>();
  stage_->addChild(stars);
  stars->start(0.5);
  frames(1.5);
  EXPECT_TRUE(stars->parent());
  frames(2.2);
  EXPECT_FALSE(stars->parent());
}

}  // namespace
