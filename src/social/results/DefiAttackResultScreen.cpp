/*
 * Feeds the comparison of scores from the parameters of a duel, finds out who has won and hands
 * the result to the next screen. After an attack finishAttack() works out the outcome from the
 * current duel; otherwise the parameters bring the rewards and the next screen. Both paths fill
 * the same fields, which playerWins() and goOn() read later. The friend button sits on the
 * opponent's disc and keeps touches from leading on while it is in use.
 */
#include "social/results/DefiAttackResultScreen.h"

#include <stdexcept>

#include "core/GameTypeEnum.h"
#include "core/NavigationNotes.h"
#include "duels/DuelParams.h"
#include "social/MultiplayerManager.h"
#include "social/results/DefiAttackLoseScreen.h"
#include "social/results/DefiAttackWinScreen.h"
#include "social/results/DefiDefenseWinScreen.h"

namespace quorbel {

namespace {

constexpr double FEET = 48;  // of the desks, above the edge; of them the hint covers no more
constexpr double BUTTON_X = 112, BUTTON_Y = -118, BUTTON_SCALE = 0.9;  // on the opponent's disc

// For parameters without which the screen can't work: a missing one throws and names its key.
// Those read with a plain get() below are not checked.
template <class T>
T required(const Params& duel, const Param<T>& key) {
  if (!duel.has(key.name)) throw std::invalid_argument("param \"" + std::string(key.name) + "\" is Required");
  return duel.get(key);
}

}  // namespace

void DefiAttackResultScreen::build() {
  // Set before the base class builds, so that its build() already finds both values.
  leavesByItself_ = false;
  below_ = FEET;
  CompareScoresScreen::build();
  param(DATA, [this](const Params& duel) { data(duel); });
}

void DefiAttackResultScreen::initializeContent() {
  CompareScoresScreen::initializeContent();
  addFriend_ = make<AddFriend>();
  const auto& button = addFriend_->button();
  const auto place = make<Sprite>();  // it scales the button's touch area, too
  place->addChild(button);
  // As large for who has lost, and is small then, as for who sits.
  const auto fit = [this, place = place.get(), width = button->width(), height = button->height()] {
    // Undoes the disc's own scale, so the button keeps 0.9 of its size whatever the disc does: at
    // a disc scale of 0.6 the holder gets 1.5. Half the scaled size is then taken off to keep the
    // button's centre on the same point of the disc.
    const double scale = BUTTON_SCALE / opponentsDisc()->scale();
    place->scale(scale);
    place->place(BUTTON_X - scale * width / 2, BUTTON_Y - scale * height / 2);
  };
  // Fitted again as frames pass, because the disc changes its scale during the animation.
  place->addFrameListener({this, fit});
  opponentsDisc()->addChild(place);

  hint_ = make<TouchHint>();
  asset()->addChild(hint_);
}

void DefiAttackResultScreen::data(const Params& duel) {
  revenge_ = duel.get(DuelParams::REVENGE);
  const int type = required(duel, DuelParams::GAME_TYPE);
  player1(required(duel, DuelParams::PLAYER));
  player2(required(duel, DuelParams::OPPONENT));
  // Needs player2() to have run, as it reads the opponent back. The cast gives null for an
  // opponent who isn't a RemoteUserInfo.
  addFriend_->opponent(std::dynamic_pointer_cast<RemoteUserInfo>(playerOf(1)));
  gameType(GameTypeEnum::DEFI_ATTACK);
  defiType_ = duel.get(DuelParams::DEFI_TYPE);
  if (type == GameTypeEnum::DEFI_ATTACK) return finishAttack();
  nextScreenName_ = required(duel, DuelParams::NEXT_SCREEN);
  rewardChairs_ = required(duel, DuelParams::REWARD_CHAIRS);
  rewardCoins_ = required(duel, DuelParams::REWARD_COINS);
  // The defender's victory is read from the name of the next screen; another name counts as lost.
  won_ = nextScreenName_ == DefiDefenseWinScreen::NAME;
}

// A lost one is reported later: together with the revenge, if the player takes it.
void DefiAttackResultScreen::finishAttack() {
  auto& hub = MultiplayerManager::getInstance();
  // Has to come first: the winner and the rewards below are read from currentDefi, which must be
  // set by then.
  hub.calculateDefiAttackResult();
  won_ = hub.currentDefi->isAttackerWin();
  rewardChairs_ = hub.currentDefi->rewardChairs();
  rewardCoins_ = hub.currentDefi->rewardCoins();
  nextScreenName_ = won_ ? DefiAttackWinScreen::NAME : DefiAttackLoseScreen::NAME;
  if (won_) hub.completeDefiAttack();
}

void DefiAttackResultScreen::updateVisibility() {
  CompareScoresScreen::updateVisibility();
  hint_->hold();
}

void DefiAttackResultScreen::onAppearCompleteHandler() {
  CompareScoresScreen::onAppearCompleteHandler();
  clock()->delayCall({hint_.get(), &TouchHint::come}, TouchHint::PATIENCE);
}

void DefiAttackResultScreen::onTouch(const Touch& touch) {
  // A tap on the friend button, or anywhere while it is busy, doesn't reach the base class and so
  // doesn't lead on.
  if (!touch.isOn(*addFriend_->button()) && !addFriend_->isBusy()) CompareScoresScreen::onTouch(touch);
}

void DefiAttackResultScreen::goOn() {
  Params duel{DuelParams::PLAYER(playerOf(0)), DuelParams::OPPONENT(playerOf(1)),
              DuelParams::IS_DRAW(isDraw()), DuelParams::REWARD_CHAIRS(rewardChairs_),
              DuelParams::REWARD_COINS(rewardCoins_)};
  // Only the lose screen needs the type, to decide whether it may offer a revenge.
  if (nextScreenName_ == DefiAttackLoseScreen::NAME) duel.set(DuelParams::DEFI_TYPE(defiType_));
  if (!revenge_.isNull()) duel.set(DuelParams::REVENGE(revenge_));
  // Let go before the next screen is asked for, so a late answer about a friend finds no opponent.
  // onHideCompleteHandler() does it again for other ways of leaving.
  addFriend_->opponent(nullptr);
  sendNotification(ShowScreenNote(nextScreenName_, duel));
}

void DefiAttackResultScreen::onHideCompleteHandler() {
  CompareScoresScreen::onHideCompleteHandler();
  addFriend_->opponent(nullptr);
}

}  // namespace quorbel
