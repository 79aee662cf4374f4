#include "social/entry/GameSearchPopup.h"

#include <utility>

#include "core/GameTypeEnum.h"
#include "core/Logger.h"
#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"
#include "notes/GameNotes.h"
#include "player/UserInfo.h"
#include "server/ApiEnum.h"
#include "server/Services.h"
#include "server/StatisticManager.h"
#include "social/MultiplayerManager.h"
#include "social/challenge/CheckForExistenceOfThemesCommand.h"
#include "stage/Tween.h"
#include "ui/popups/FastPurchaseFailPopup.h"

namespace quorbel {

namespace {
constexpr int DEFENCE = 1, ATTACK = 2;  // what the server proposes
}

void GameSearchPopup::appear() {
  _item->alpha(1);
  FastLoadingPopup::appear();
}

void GameSearchPopup::onAppearCompleteHandler() {
  FastLoadingPopup::onAppearCompleteHandler();
  const int search = ++search_;
  auto& services = Services::getInstance();
  const auto onFound = [this, search](const Value& reply) { onReply(search, reply); };
  services.apiWithTokenRequest(ApiEnum::MULTIPLAYER_START, {}, "GET", services.aboutPlayer({this, onFound}));
}

void GameSearchPopup::onReply(int search, const Value& reply) {
  const Value& data = reply["data"];
  const Value& challenge = data["challenge"];
  const bool wasSentAway = search != search_ || !asset()->stage() || isHiding();
  if (wasSentAway) {  // somebody else may have it
    if (challenge.isMap())
      MultiplayerManager::getInstance().rejectDefiDefense(int(challenge["id"].integer()));
    return;
  }
  reply_ = data;
  hide();
}

// The popup is out of the way: the game's first screen comes alone.
void GameSearchPopup::onHideCompleteHandler() {
  FastLoadingPopup::onHideCompleteHandler();
  const auto reply = std::exchange(reply_, std::nullopt);
  if (reply) act(*reply);
}

void GameSearchPopup::act(const Value& data) {
  const Value& challenge = data["challenge"];
  if (!data.has("type")) return fail(TextsEnum::CONNECTION_ERROR);
  const int type = int(data["type"].integer());
  if (type == DEFENCE) {
    MultiplayerManager::getInstance().startDefiDefense(UserInfo::instance());
    sendNotification(StartGameNote(GameTypeEnum::DEFI_DEFENSE, 0, 0));
  } else if (type == ATTACK && challenge.isMap()) {
    attack(challenge);
  } else if (type == ATTACK) {
    StatisticManager::instance().sendTag("NoAvailableDDForThisUser");
    fail(TextsEnum::MULTIPLAYER_GAME_NOT_FOUND);
  }
}

TweenPtr GameSearchPopup::exit() {
  constexpr double SECONDS = 0.15, SMALL = 0.6;
  auto tween = make<Tween>(_item.get(), SECONDS, "easeIn");
  tween->scale(SMALL * _item->scale()).alpha(0);
  return tween;
}

void GameSearchPopup::attack(const Value& challenge) {
  const auto go = [this, challenge](bool hasThemes) {
    MultiplayerManager::getInstance().startOrReject(challenge, hasThemes);
    if (hasThemes) return;
    Logger::logToFile("[GameSearchPopup]", "themes are missing", challenge["themes_ids"].json());
    fail(TextsEnum::MULTIPLAYER_GAME_NOT_FOUND);
  };
  runCommand<CheckForExistenceOfThemesCommand>(MultiplayerDefiVO::themesOf(challenge),
                                               MultiplayerManager::location, Callback<bool>{this, go});
}

void GameSearchPopup::fail(const char* text) {
  sendNotification(ShowPopupNote(FastPurchaseFailPopup::NAME, {FastPopup::TEXT(text)}));
}

}  // namespace quorbel
