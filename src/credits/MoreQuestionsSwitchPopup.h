#pragma once

#include "credits/MoreQuestionsPopup.h"
#include "ui/buttons/Button.h"
#include "ui/buttons/Switch.h"

namespace quorbel {

// The gauge is empty and its reminder is off: offers to turn it on before MoreQuestionsButtonsPopup follows
// with `nextData`.
class MoreQuestionsSwitchPopup : public MoreQuestionsPopup {
 public:
  static constexpr const char* NAME = "MoreQuestionsSwitchPopup";
  MoreQuestionsSwitchPopup() : MoreQuestionsPopup("DINAlternate-Bold") {}
  std::string name() const override { return NAME; }
  void appear() override;

 protected:
  void prepareComponents() override;
  void addChildren() override;
  void layout() override;

 private:
  void onSwitch(const Touch& touch);
  void onOk();

  std::shared_ptr<Switch> switch_;
  TextFieldPtr text_;
  std::shared_ptr<Button> ok_;
};

}  // namespace quorbel
