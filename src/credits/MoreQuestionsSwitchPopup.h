#pragma once

#include "credits/MoreQuestionsPopup.h"
#include "ui/buttons/Switch.h"

namespace quorbel {

// The gauge is empty and its reminder is off: offers to turn it on before MoreQuestionsButtonsPopup follows.
class MoreQuestionsSwitchPopup : public MoreQuestionsPopup {
 public:
  static constexpr const char* NAME = "MoreQuestionsSwitchPopup";
  static constexpr Param<bool> ACTIVE{"active"};         // the reminder
  static constexpr Param<Params> NEXT_DATA{"nextData"};  // for the popup that follows
  std::string name() const override { return NAME; }
  void appear() override;

 protected:
  void fill(Column& content) override;

 private:
  void flip();
  void onOk();

  std::shared_ptr<Switch> switch_;
};

}  // namespace quorbel
