#pragma once

#include "play/result/WinQuestionScreen.h"
#include "tutorial/TutorialWinQuestionScreenController.h"

namespace quorbel {

// A question game won in the tutorial. The phase to which the answer has led decides what is shown; where
// there is no button, the guide's message leads on.
class WinQuestionScreenCustomFTUE : public WinQuestionScreen {
 public:
  static constexpr const char* NAME = MainScreens::TOLD_QUESTION_WON;
  // Beside the states of the ordinary screen, which the last one stands for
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
