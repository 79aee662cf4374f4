#pragma once

#include "core/MainScreens.h"
#include "play/TokenResult.h"
#include "play/result/QuestionResultScreen.h"
#include "play/result/WinQuestionLayout.h"

namespace quorbel {

// The screen after a won question game. The token in the slot grows, and the player's tokens decide what
// the big button offers.
class WinQuestionScreen : public QuestionResultScreen {
 public:
  static constexpr const char* NAME = MainScreens::QUESTION_WON;
  static constexpr Param<TokenResult> TOKEN_OBJ{"tokenObj"};
  static int stateOf(const TokenResult& result);  // a state of WinQuestionLayout

 protected:
  void initializeContent() override;
  void updateVisibility() override;
  void onAppearCompleteHandler() override;
  virtual void tokenObj(const TokenResult& result);
  void state(int v);
  void showToken(const TokenResult& result, double delay);  // seconds until it grows

  std::shared_ptr<WinQuestionLayout> _layout;
  int _state = 0;

 private:
  int points_ = 0;  // what the answer was worth
};

}  // namespace quorbel
