#include "duels/results/BaseCompleteGameScreen.h"

#include "core/Game.h"
#include "core/InGameTextureManager.h"
#include "core/NavigationNotes.h"
#include "core/TextureSettings.h"
#include "notes/ToMap.h"

namespace quorbel {

void BaseCompleteGameScreen::addedToStageHandler() {
  _popIn->hold();
  BaseScreen::addedToStageHandler();
}

void BaseCompleteGameScreen::onAppearCompleteHandler() {
  BaseScreen::onAppearCompleteHandler();
  _popIn->start();
  _navigateFuction = nullptr;
  _loadTexturesComplete = false;
  loadTextures();
  addListeners();
  addListener(ShowPopupNote::NAME, {this, &BaseCompleteGameScreen::onShowPopup});
}

void BaseCompleteGameScreen::loadTextures() {
  if (loading_) return;
  std::vector<std::string> missing;
  for (const auto& name : TextureSettings::mapNames()) {
    if (!Game::assets().getTexture(name)) missing.push_back(name);
  }
  if (missing.empty()) return onTexturesLoaded();
  loading_ = true;
  Game::loadTextures({this,
                      [this](double done) {
                        if (done >= 1) onTexturesLoaded();
                      }},
                     missing);
}

void BaseCompleteGameScreen::onTexturesLoaded() {
  loading_ = false;
  _loadTexturesComplete = true;
  if (const auto navigate = std::exchange(_navigateFuction, nullptr)) navigate();
}

bool BaseCompleteGameScreen::press() {
  const bool counts = armed_;
  removeListeners();
  return counts;
}

void BaseCompleteGameScreen::choose(std::function<void()> navigate) {
  if (!press()) return;
  if (_loadTexturesComplete) return navigate();
  _navigateFuction = std::move(navigate);
  BaseCompleteGameScreen::loadTextures();
}

void BaseCompleteGameScreen::startGame(const Notification& request) {
  _unloadTexturesOnClose = false;  // the next game needs them too
  sendNotification(request);
}

void BaseCompleteGameScreen::returnToMap(Params params) {
  _unloadTexturesOnClose = true;
  ToMap::returnFromGame(std::move(params));
}

void BaseCompleteGameScreen::onShowPopup(const Notification& note) {
  const std::string& popup = note.as<ShowPopupNote>().popupName;
  if (popup == "MoreQuestionsButtonsPopup" || popup == "MoreQuestionsSwitchPopup") addListeners();
}

void BaseCompleteGameScreen::hide() {
  removeListeners();
  _navigateFuction = nullptr;  // something else leads away
  BaseScreen::hide();
}

void BaseCompleteGameScreen::onHideCompleteHandler() {
  BaseScreen::onHideCompleteHandler();
  removeListener(ShowPopupNote::NAME, {this, &BaseCompleteGameScreen::onShowPopup});
  if (_unloadTexturesOnClose) unloadTextures();
}

void BaseCompleteGameScreen::unloadTextures() { InGameTextureManager::inst().unload(); }

}  // namespace quorbel
