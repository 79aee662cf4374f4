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
    _nextButtonCallback = [this] { tryAgain(); };
  }

 private:
  // The question takes a moment to come, and nothing announces it: the touched button goes at once.
  void tryAgain() {
    clock()->tween(_replayBtn.get(), 0.25)->alpha(0);
    improveQuestionResult();
  }
};

}  // namespace quorbel
