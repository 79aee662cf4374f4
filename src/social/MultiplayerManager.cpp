#include "social/MultiplayerManager.h"

#include "core/Logger.h"
#include "core/NavigationNotes.h"
#include "core/ViewRegistry.h"
#include "notes/SettingsNotes.h"
#include "tutorial/Tutorial.h"

namespace quorbel {

MultiplayerManager& MultiplayerManager::getInstance() {
  static const auto manager = make<MultiplayerManager>();
  return *manager;
}

void MultiplayerManager::build() {
  addListener(AppActivateDeactivateNote::NAME, {this, [this](const Notification& note) {
                                                  const auto& type =
                                                      note.as<AppActivateDeactivateNote>().eventType;
                                                  if (type == AppActivateDeactivateNote::ACTIVATE)
                                                    checkNotification();
                                                }});
}

void MultiplayerManager::sendRequestForDefiResultFromNews(int) {
  sendNotification(ShowScreenNote("defiDefenseCompleteScreen"));
}

void MultiplayerManager::startAttackDefiByID(int) {
  sendNotification(ShowSettingsNote({{"name", std::string("Closed")}}));
  sendNotification(ShowPopupNote("SelectMultiplayerTypePopup"));
}

void MultiplayerManager::notificationHandler(const Value& data) {
  const std::string& screen = ViewRegistry::currentScreen;
  if (!Tutorial::isComplete() || (screen != "StartScreen" && screen != "MapScreen")) {
    waiting_ = data;
    return;
  }
  const int id = int(data["defiId"].integer());
  if (id > 0 && data.has("completed")) return sendRequestForDefiResultFromNews(id);
  if (id > 0 && data.has("started")) return startAttackDefiByID(id);
  Logger::logToFile("[MultiplayerManager]", "a notification that says nothing");
}

int MultiplayerManager::checkNotification() {
  if (waiting_.isNull()) return 0;
  notificationHandler(std::exchange(waiting_, {}));
  return waiting_.isNull() ? 1 : 0;
}

void MultiplayerManager::prepareDefence() {
  currentDefi = std::make_shared<MultiplayerDefiVO>();
  currentDefi->getOpponent()->name("Attaquant");
}

void MultiplayerManager::prepareAttack() {
  currentDefi = std::make_shared<MultiplayerDefiVO>();
  currentDefi->playerDefends = false;
  currentDefi->themesIDS = {7, 15, 24, 29};
  currentDefi->defenderThemeID = 7;
  currentDefi->attackerThemeID = 15;
  const auto& defender = currentDefi->getOpponent();
  defender->name("Camille");
  defender->avatarIndex(9);
  defender->score(12);
}

}  // namespace quorbel
