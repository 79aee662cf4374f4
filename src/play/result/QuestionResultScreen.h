#pragma once

#include "duels/results/BaseCompleteGameScreen.h"
#include "ui/buttons/Button.h"

namespace quorbel {

// What the screens of a won and of a lost question game share: a big button that starts another game, and
// "Retour" to the map. When the player had too few credits for that game, the big button asks for it again.
class QuestionResultScreen : public BaseCompleteGameScreen {
 protected:
  void initButtons(const std::shared_ptr<Button>& big, const std::shared_ptr<Button>& back);
  void addListeners() override;
  void onRefused() override;
  virtual void returnToMapClickHandler();

  // Games to ask for
  void showNextQuestion();       // for the champion's next slot
  void improveQuestionResult();  // for the same slot again
  void startDefi();              // the duel against the champion

  std::function<void()> _nextButtonCallback;

 private:
  void onBig();

  bool gameRequested_ = false;
};

}  // namespace quorbel
