#include "play/result/QuestionResultScreen.h"

#include "notes/GameNotes.h"
#include "stage/LastTap.h"

namespace quorbel {

void QuestionResultScreen::initButtons(const std::shared_ptr<Button>& big,
                                       const std::shared_ptr<Button>& back) {
  LastTap::inst().costs(*big);
  big->addEventListener(BaseButton::CLICK, {this, &QuestionResultScreen::onBig});
  back->addEventListener(BaseButton::CLICK, {this, &QuestionResultScreen::returnToMapClickHandler});
}

void QuestionResultScreen::onBig() {
  if (!_nextButtonCallback) return;
  choose([this, start = _nextButtonCallback] {
    gameRequested_ = true;
    start();
  });
}

void QuestionResultScreen::returnToMapClickHandler() {
  choose([this] { returnToMap(); });
}

void QuestionResultScreen::showNextQuestion() { startGame(QuestionNextNote()); }
void QuestionResultScreen::improveQuestionResult() { startGame(QuestionReplayNote()); }
void QuestionResultScreen::startDefi() { startGame(StartActualDefiNote()); }

void QuestionResultScreen::addListeners() {
  BaseCompleteGameScreen::addListeners();
  gameRequested_ = false;
}

void QuestionResultScreen::onRefused() {
  // The player may have opened the popup himself.
  if (gameRequested_) _nextButtonCallback = [this] { improveQuestionResult(); };
  BaseCompleteGameScreen::onRefused();
}

}  // namespace quorbel
