#include "UiTest.h"
#include "ui/AnimatedCounterTextField.h"
#include "ui/LabelWithBg.h"
#include "ui/buttons/CheckBoxButton.h"

using namespace quorbel;

namespace {

using ControlTest = UiTest;

TEST_F(ControlTest, ALongNameIsCutOnlyAtTheSmallestSize) {
  auto label = make<LabelWithBg>("schampionNameBg", 200, 50, "", 40);
  label->minFontSize = 15;
  label->text("Éléonore");
  EXPECT_EQ(label->text(), "Éléonore");
  std::string name;
  for (int i = 0; i < 40; ++i) name += "Éléonore ";
  label->text(name);
  EXPECT_LE(label->label().fontSize(), 15);
  EXPECT_TRUE(label->label().fits());
  EXPECT_EQ(name.rfind(label->text(), 0), 0u);
  EXPECT_GT(label->text().size(), 10u);
}

TEST_F(ControlTest, TheCounterCountsUpAndJumpsDown) {
  auto counter = make<AnimatedCounterTextField>(100, 50, "");
  counter->transition = "easeOut";
  counter->currentCount(10);
  counter->newCount(5);
  EXPECT_EQ(counter->text(), "5");
  counter->newCount(100);
  EXPECT_EQ(counter->text(), "5");
  counter->start();
  EXPECT_EQ(counter->text(), "6");
  frames(1);
  EXPECT_GT(counter->currentCount(), 6);
  EXPECT_LT(counter->currentCount(), 100);
  frames(2.2);
  EXPECT_EQ(counter->text(), "100");
  EXPECT_FALSE(stage_->clock()->contains(counter.get()));
}

TEST_F(ControlTest, ATouchOnItsLabelTogglesACheckBox) {
  auto box = make<CheckBoxButton>("J'accepte");
  box->addEventListener(SwitchButton::CHANGE, listener_->notes<const Event&>("change"));
  box->width(400);
  stage_->addChild(box);
  tap(390, 20);
  EXPECT_TRUE(box->selected());
  box->selected(true);
  EXPECT_EQ(heard(), Words{"change"});
}

}  // namespace
