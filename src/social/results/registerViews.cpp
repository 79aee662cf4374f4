/*
 * Registers seven duel screens, each with its backdrop, its pictures and a function that makes
 * sample parameters for it. registerDuelResultViews() calls add() once for each screen class, and
 * add() builds the registry entry from the class's NAME and from view<Screen>. The samples come
 * from defence(), attack() and ended(), which share the same two made-up players.
 */
#include "social/results/registerViews.h"

#include "core/ViewRegistry.h"
#include "duels/DuelParams.h"
#include "player/samplePlayer.h"
#include "social/results/DefiAttackLoseScreen.h"
#include "social/results/DefiAttackResultScreen.h"
#include "social/results/DefiAttackWinScreen.h"
#include "social/results/DefiDefenseCompleteScreen.h"
#include "social/results/DefiDefenseLoseScreen.h"
#include "social/results/DefiDefenseResultScreen.h"
#include "social/results/DefiDefenseWinScreen.h"

namespace quorbel {

namespace {

PlayerPtr player() { return samplePlayer("Camille", 14, 1, AvatarBorderEnum::SELF); }

PlayerPtr opponent() {
  auto made = make<RemoteUserInfo>();
  made->userID("1207");
  made->name("Aurélien");
  made->avatarIndex(6);
  made->score(19);
  return made;
}

Params defence() { return {DuelParams::PLAYER(player()), DuelParams::OPPONENT(opponent())}; }

// As the defender reads it.
Params attack() {
  // DATA wraps a whole parameter list, so the players and rewards lie one level deeper here than
  // in defence() and ended(). NEXT_SCREEN names a screen that is registered below.
  return {DefiAttackResultScreen::DATA({DuelParams::GAME_TYPE(-1), DuelParams::PLAYER(player()),
                                        DuelParams::OPPONENT(opponent()),
                                        DuelParams::NEXT_SCREEN(DefiDefenseLoseScreen::NAME),
                                        DuelParams::REWARD_CHAIRS(0), DuelParams::REWARD_COINS(14)})};
}

// Coins come first and armchairs second: ended(333, 1) stands for 333 coins and one armchair.
Params ended(int coins, int chairs) {
  return {DuelParams::PLAYER(player()), DuelParams::OPPONENT(opponent()), DuelParams::REWARD_COINS(coins),
          DuelParams::REWARD_CHAIRS(chairs)};
}

template <class Screen>
void add(const Backdrop& backdrop, std::function<Params()> sample) {
  // The sample function is handed on without being called, so no players are made here.
  ViewRegistry::screen({.name = Screen::NAME,
                        .make = view<Screen>,
                        .pictures = {"labels_results", "defiGame", "ui_gold"},
                        .backdrop = backdrop,
                        .sample = std::move(sample)});
}

}  // namespace

void registerDuelResultViews() {
  add<DefiDefenseResultScreen>(Backdrop::ON_AIR, defence);
  add<DefiAttackResultScreen>(Backdrop::ON_AIR, attack);
  add<DefiDefenseCompleteScreen>(Backdrop::SENT_DUEL, defence);
  add<DefiAttackWinScreen>(Backdrop::WON_DUEL, [] { return ended(333, 1); });
  add<DefiDefenseWinScreen>(Backdrop::WON_DUEL, [] { return ended(119, 0); });
  add<DefiAttackLoseScreen>(Backdrop::LOST_DUEL, [] { return ended(14, 0); });
  add<DefiDefenseLoseScreen>(Backdrop::LOST_DUEL, [] { return ended(14, 0); });
}

}  // namespace quorbel
