#pragma once

#include "play/result/LoseQuestionScreen.h"

namespace quorbel {

// A question game lost at the beginning of the tutorial: there is only another try.
class LoseQuestionScreenCustomFTUE : public LoseQuestionScreen {
 public:
  static constexpr const char* NAME = MainScreens::TOLD_QUESTION_LOST;

 protected:
  void initializeContent() override {
    LoseQuestionScreen::initializeContent();
    _returnBtn->visible(false);
    content_->arrange();
  }
};

}  // namespace quorbel
