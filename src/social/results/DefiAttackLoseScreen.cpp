/*
 * Adds the offer of a revenge to the screen of a lost attack. offerRevenge() switches between two
 * layouts, continue button alone or both buttons with a price, according to the type of the duel.
 * Either way out runs inside choose(): going on completes the attack, while taking revenge starts
 * a defence and its game instead.
 */
#include "social/results/DefiAttackLoseScreen.h"

#include "core/Constants.h"
#include "core/GameTypeEnum.h"
#include "core/MapParams.h"
#include "core/TextsEnum.h"
#include "duels/DuelParams.h"
#include "notes/GameNotes.h"
#include "social/MultiplayerManager.h"
#include "stage/LastTap.h"

namespace quorbel {

namespace {
constexpr double PAIR = 1.08, BETWEEN = 58;  // both buttons are as far from the edges as from the foot
}

DefiAttackLoseScreen::DefiAttackLoseScreen()
    : DefiEndScreen({.title = "label_defaite",
                     .chairState = Chair::STATE_GOLD,
                     .playerSits = false,
                     .text = TextsEnum::DEFI_ATTACK_LOSE}) {}

void DefiAttackLoseScreen::build() {
  DefiEndScreen::build();
  param(DuelParams::DEFI_TYPE, [this](int type) { offerRevenge(type != MultiplayerGameTypeEnum::REVENGE); });
}

void DefiAttackLoseScreen::addButtons(Column& below) {
  DefiEndScreen::addButtons(below);
  revengeBtn_ = buttons_->add(
      button(TextsEnum::REVANCHE, CONTINUE, {this, &DefiAttackLoseScreen::takeRevenge}), BETWEEN);
  revengeBtn_->look("button_gold", styles::LEADING.color);
  LastTap::inst().costs(*revengeBtn_);
  price_ = make<CostView>("energyIcon");
  price_->touchable(false);
  buttons_->addChild(price_);
  offerRevenge(true);
}

void DefiAttackLoseScreen::offerRevenge(bool v) {
  revengeBtn_->visible(v);
  price_->text(Constants::getGameConst(GameConst::PARAM_COST_DEFY_FRIEND).text());
  // Without the offer the continue button leads alone and takes the roomy size; with it, it goes
  // back to plain size beside the other.
  leadAlone(*continueBtn_, !v, CONTINUE, v ? 1 : roomy());
  price_->visible(v);
  buttons_->scale(v ? PAIR : 1);
  arrange();
  // Comes after arrange(), since it is measured from where the button ends up. The right edges
  // meet and half of the price stands above the row: a button at 288, 230 wide, puts a price 60
  // wide at 458.
  price_->place(revengeBtn_->x() + revengeBtn_->width() - price_->width(), -0.5 * price_->height());
}

void DefiAttackLoseScreen::returnHandler() {
  choose([this] {
    MultiplayerManager::getInstance().completeDefiAttack();
    returnToMap({MapParams::OPEN_MULTIPLAYER_GAME(true)});
  });
}

void DefiAttackLoseScreen::takeRevenge() {
  choose([this] {
    // Checked before anything is started, so with too little energy neither the revenge nor its
    // game begins.
    if (!MultiplayerManager::isEnergyEnough(GameTypeEnum::DEFI_DEFENSE)) return;
    MultiplayerManager::getInstance().startDefiDefenseRevenge();
    startGame(StartGameNote(GameTypeEnum::DEFI_DEFENSE, 0, 0));
  });
}

}  // namespace quorbel
