#pragma once

#include "duels/results/BaseCompleteGameScreen.h"
#include "ui/buttons/Button.h"

namespace quorbel {

// What the two results of a question game share: a big button to another game and "Retour" to the map. After
// a refusal for want of credits the big one asks for that same game.
class QuestionResultScreen : public BaseCompleteGameScreen {
 protected:
  void initButtons(const std::shared_ptr<Button>& big, const std::shared_ptr<Button>& back);
  void addListeners() override;
  void onRefused() override;
  virtual void returnToMapClickHandler();

  // Games to ask for
  void showNextQuestion();       // on the champion's next slot
  void improveQuestionResult();  // on the same one
  void startDefi();              // the duel against the champion

  std::function<void()> _nextButtonCallback;

 private:
  void onBig();

  bool gameRequested_ = false;
};

}  // namespace quorbel
