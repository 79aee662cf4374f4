#include "duels/results/BaseCompleteGameScreen.h"

#include "core/InGameTextureManager.h"
#include "core/NavigationNotes.h"
#include "notes/ToMap.h"

namespace quorbel {

void BaseCompleteGameScreen::addedToStageHandler() {
  _popIn->hold();
  BaseScreen::addedToStageHandler();
}

void BaseCompleteGameScreen::onAppearCompleteHandler() {
  BaseScreen::onAppearCompleteHandler();
  _popIn->start();
  addListeners();
  addListener(ShowPopupNote::NAME, {this, &BaseCompleteGameScreen::onShowPopup});
}

bool BaseCompleteGameScreen::press() {
  const bool counts = armed_;
  removeListeners();
  return counts;
}

void BaseCompleteGameScreen::startGame(const Notification& request) {
  _unloadTexturesOnClose = false;  // the next game needs them too
  sendNotification(request);
}

void BaseCompleteGameScreen::returnToMap(Params params) {
  _unloadTexturesOnClose = true;
  ToMap::returnFromGame(std::move(params));
}

void BaseCompleteGameScreen::returnQuietly(Params params) {
  _unloadTexturesOnClose = true;
  sendNotification(ShowScreenNote("MapScreen", std::move(params)));
}

void BaseCompleteGameScreen::onShowPopup(const Notification& note) {
  const std::string& popup = note.as<ShowPopupNote>().popupName;
  if (popup == "MoreQuestionsButtonsPopup" || popup == "MoreQuestionsSwitchPopup") addListeners();
}

void BaseCompleteGameScreen::hide() {
  removeListeners();
  BaseScreen::hide();
}

void BaseCompleteGameScreen::onHideCompleteHandler() {
  BaseScreen::onHideCompleteHandler();
  removeListener(ShowPopupNote::NAME, {this, &BaseCompleteGameScreen::onShowPopup});
  if (_unloadTexturesOnClose) InGameTextureManager::inst().unload();
}

}  // namespace quorbel
