#pragma once

#include "play/result/LoseQuestionScreen.h"

namespace quorbel {

// The screen after a question that was lost early in the tutorial. It only offers another try.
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
  // The question takes a moment to come; meanwhile the faded button shows that it was touched.
  void tryAgain() {
    clock()->tween(_replayBtn.get(), 0.25)->alpha(0);
    improveQuestionResult();
  }
};

}  // namespace quorbel
