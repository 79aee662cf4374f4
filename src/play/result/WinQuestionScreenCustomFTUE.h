#pragma once

#include "play/result/WinQuestionScreen.h"
#include "tutorial/TutorialWinQuestionScreenController.h"

namespace quorbel {

// The screen after a question game that was won in the tutorial. The phase that the tutorial has reached with
// it decides what is shown. Where there is no button, the guide's message leads on.
class WinQuestionScreenCustomFTUE : public WinQuestionScreen {
 public:
  static constexpr const char* NAME = MainScreens::TOLD_QUESTION_WON;
  // Further states; BRAVO_FTUE_DEFAULT stands for all those of WinQuestionLayout.
  static constexpr int BRAVO_FTUE_0 = 106, BRAVO_FTUE_I = 107, BRAVO_FTUE_III = 109, BRAVO_FTUE_DEFAULT = 110;
  static int stateIn(int phase);

 protected:
  void initializeContent() override;
  void addedToStageHandler() override;
  void tokenObj(const TokenResult& result) override;
  void returnToMapClickHandler() override;

 private:
  void returnToMap();

  std::shared_ptr<TutorialWinQuestionScreenController> tutorial_;
};

}  // namespace quorbel
