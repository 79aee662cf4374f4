/*
 * Puts the question of a revenge between a won defence and the map. If the parameters bring a
 * challenge, returnHandler() opens a popup instead of leaving, and onAnswer() goes to the map or
 * asks the server to start the attack. onStarted() then waits for one answer and, on failure,
 * makes this screen usable again. revenge_ steers all of it: once it is null, the screen leaves
 * like its base class.
 */
#include "social/results/DefiDefenseWinScreen.h"

#include "core/GameTypeEnum.h"
#include "core/MapParams.h"
#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"
#include "core/ViewRegistry.h"
#include "duels/DuelParams.h"
#include "notes/MultiplayerAPIStatusNote.h"
#include "player/avatar/AvatarCreator.h"
#include "server/ErrorMessagesEnum.h"
#include "social/MultiplayerManager.h"
#include "social/challenge/MultiplayerCacheRequestHelper.h"
#include "social/entry/RevengePopup.h"

namespace quorbel {

DefiDefenseWinScreen::DefiDefenseWinScreen()
    : DefiEndScreen({.title = "label_victoire",
                     .chairState = Chair::STATE_SILVER,
                     .playerSits = true,
                     .text = TextsEnum::DEFI_DEFENSE_WIN}) {}

void DefiDefenseWinScreen::build() {
  DefiEndScreen::build();
  param(DuelParams::REVENGE, revenge_);
}

void DefiDefenseWinScreen::addedToStageHandler() {
  // Otherwise a challenge from an earlier visit would be offered again when this one brings none.
  // The base class clears opponent_ too, through its call of opponent(nullptr).
  revenge_ = {};
  DefiEndScreen::addedToStageHandler();
}

void DefiDefenseWinScreen::opponent(const PlayerPtr& opponent) {
  DefiEndScreen::opponent(opponent);
  // Kept for the popup and for drawing him ahead; the base class only shows him.
  opponent_ = opponent;
}

// The popup that comes next shows who wants his revenge.
void DefiDefenseWinScreen::onAppearCompleteHandler() {
  DefiEndScreen::onAppearCompleteHandler();
  if (opponent_ && !revenge_.isNull())
    AvatarCreator::instance().drawSeatedAhead(opponent_->avatarStr(), nullptr);
}

void DefiDefenseWinScreen::returnHandler() {
  if (revenge_.isNull()) return DefiEndScreen::returnHandler();
  choose([this] {
    sendNotification(ShowPopupNote(
        RevengePopup::NAME,
        {RevengePopup::OPPONENT_NAME(revenge_["defender_name"].text()), RevengePopup::OPPONENT(opponent_),
         RevengePopup::CALLBACK({this, &DefiDefenseWinScreen::onAnswer})}));
  });
}

void DefiDefenseWinScreen::onAnswer(int action) {
  if (ViewRegistry::currentScreen != NAME) return;  // the player is elsewhere already
  if (action != RevengePopup::ACTION_LAUNCH) return returnToMap({MapParams::OPEN_MULTIPLAYER_GAME(true)});
  // Checked before the refusals are withdrawn, so with too little energy they stay as they are.
  if (!MultiplayerManager::isEnergyEnough(GameTypeEnum::DEFI_ATTACK)) return;
  const int id = int(revenge_["id"].integer());
  auto& hub = MultiplayerManager::getInstance();
  // Refused ids may be owed several times.
  while (hub.removeRequestFromList(MultiplayerCacheRequestHelper::MULTIPLAYER_REVENGE_REJECT, id)) {
  }
  // Listens before the request goes out, so that even an immediate answer is heard.
  listen(&DefiDefenseWinScreen::onStarted);
  hub.startAttackDefiByID(id);
}

// An offer that has run out isn't made again. Without a connection it stands as before, refused unless taken.
void DefiDefenseWinScreen::onStarted(const MultiplayerAPIStatusNote& note) {
  // One answer belongs to one start; a further try listens anew.
  stopListening(&DefiDefenseWinScreen::onStarted);
  if (note.statusIsOK()) return;
  // Without a connection the refusal goes back to the cache and revenge_ stays, so going on asks
  // the player again. After another error revenge_ is emptied, and going on leads straight to the
  // map.
  if (note.data["error"].text() == ErrorMessagesEnum::WRONG_CONNECTION)
    MultiplayerManager::getInstance().putRequestToCache(
        MultiplayerCacheRequestHelper::MULTIPLAYER_REVENGE_REJECT, int(revenge_["id"].integer()));
  else
    revenge_ = {};
  addListeners();
}

}  // namespace quorbel
