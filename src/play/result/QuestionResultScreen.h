#pragma once

#include "duels/BaseCompleteGameScreen.h"
#include "ui/buttons/Button.h"

namespace quorbel {

// What the two results of a question game share: a big button to another game and "Retour" to the map. The
// first press counts. When there are no credits for the game asked for, a popup says so; then the buttons
// work again, and the big one asks for that same game.
class QuestionResultScreen : public BaseCompleteGameScreen {
 protected:
  void initButtons(const std::shared_ptr<Button>& big, const std::shared_ptr<Button>& back, std::string tag);
  void onAppearCompleteHandler() override;
  void onHideCompleteHandler() override;
  void hide() override;
  virtual void addListeners();  // arms the buttons
  virtual void removeListeners();
  virtual void onShowPopup(const Notification& note);
  virtual void returnToMapClickHandler();

  // Games to ask for
  void showNextQuestion();       // on the champion's next slot
  void improveQuestionResult();  // on the same one
  void startDefi();              // the duel against the champion

  std::function<void()> _nextButtonCallback;

 private:
  void onBig();
  void startGame(const Notification& request);
  void onPopupGone(const Notification& note);

  std::string tag_;
  bool armed_ = false, gameRequested_ = false;
};

}  // namespace quorbel
