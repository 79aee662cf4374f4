#include "play/result/QuestionResultScreen.h"

#include "core/NavigationNotes.h"
#include "notes/GameNotes.h"
#include "server/StatisticManager.h"

namespace quorbel {

void QuestionResultScreen::initButtons(const std::shared_ptr<Button>& big,
                                       const std::shared_ptr<Button>& back, std::string tag) {
  tag_ = std::move(tag);
  big->addEventListener(BaseButton::CLICK, {this, &QuestionResultScreen::onBig});
  back->addEventListener(BaseButton::CLICK, {this, [this] {
                                               if (!armed_) return;
                                               removeListeners();
                                               returnToMapClickHandler();
                                             }});
}

void QuestionResultScreen::onBig() {
  if (!armed_ || !_nextButtonCallback) return;
  removeListeners();
  gameRequested_ = true;
  leave(_nextButtonCallback);
}

void QuestionResultScreen::returnToMapClickHandler() {
  leave([this] { returnToMap(); });
}

void QuestionResultScreen::showNextQuestion() { startGame(QuestionNextNote()); }
void QuestionResultScreen::improveQuestionResult() { startGame(QuestionReplayNote()); }
void QuestionResultScreen::startDefi() { startGame(StartActualDefiNote()); }

void QuestionResultScreen::startGame(const Notification& request) {
  _unloadTexturesOnClose = false;  // the next game needs them too
  sendNotification(request);
}

void QuestionResultScreen::addListeners() {
  armed_ = true;
  gameRequested_ = false;
}

void QuestionResultScreen::removeListeners() { armed_ = false; }

void QuestionResultScreen::onAppearCompleteHandler() {
  BaseCompleteGameScreen::onAppearCompleteHandler();
  addListeners();
  addListener(ShowPopupNote::NAME, {this, &QuestionResultScreen::onShowPopup});
  addListener(UpdateCurrentScreenTagNote::NAME, {this, &QuestionResultScreen::onPopupGone});
  StatisticManager::instance().sendTag(tag_);
}

void QuestionResultScreen::hide() {
  removeListeners();
  BaseCompleteGameScreen::hide();
}

void QuestionResultScreen::onHideCompleteHandler() {
  BaseCompleteGameScreen::onHideCompleteHandler();
  removeListener(ShowPopupNote::NAME, {this, &QuestionResultScreen::onShowPopup});
  removeListener(UpdateCurrentScreenTagNote::NAME, {this, &QuestionResultScreen::onPopupGone});
}

void QuestionResultScreen::onShowPopup(const Notification& note) {
  const std::string& popup = note.as<ShowPopupNote>().popupName;
  if (popup != "MoreQuestionsButtonsPopup" && popup != "MoreQuestionsSwitchPopup") return;
  // The player may have opened it himself.
  if (gameRequested_) _nextButtonCallback = [this] { improveQuestionResult(); };
  addListeners();
}

void QuestionResultScreen::onPopupGone(const Notification& note) {
  if (note.as<UpdateCurrentScreenTagNote>().popupName == "ShopBuyPopup" && asset()->stage())
    StatisticManager::instance().sendTag(tag_);
}

}  // namespace quorbel
