#pragma once

#include "credits/MoreQuestionsPopup.h"
#include "ui/buttons/Switch.h"

namespace quorbel {

// Offers the player, who hasn't enough credits, a reminder when there are new ones. It is shown while the
// reminder is off, and MoreQuestionsButtonsPopup follows.
class MoreQuestionsSwitchPopup : public MoreQuestionsPopup {
 public:
  static constexpr const char* NAME = "MoreQuestionsSwitchPopup";
  static constexpr Param<bool> ACTIVE{"active"};         // whether the reminder is on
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
