#include "social/results/DefiAttackLoseScreen.h"

#include "core/TextsEnum.h"
#include "notes/GameNotes.h"
#include "notes/GameTypeEnum.h"
#include "social/MultiplayerManager.h"

namespace quorbel {

DefiAttackLoseScreen::DefiAttackLoseScreen()
    : DefiEndScreen({.title = "label_defaite",
                     .chairState = Chair::STATE_GOLD,
                     .playerSits = false,
                     .text = TextsEnum::DEFI_ATTACK_LOSE}) {}

void DefiAttackLoseScreen::build() {
  DefiEndScreen::build();
  param<int>("defiType", [this](int type) {
    const bool canRevenge = type != MultiplayerGameTypeEnum::REVENGE;
    revengeBtn_->visible(canRevenge);
    price_->visible(canRevenge);
    leadAlone(*continueBtn_, !canRevenge, CONTINUE, canRevenge ? 1 : roomy());
    arrange();
  });
}

void DefiAttackLoseScreen::addButtons(Column& below) {
  DefiEndScreen::addButtons(below);
  revengeBtn_ =
      buttons_->add(mainButton(TextsEnum::REVANCHE, 230, {this, &DefiAttackLoseScreen::takeRevenge}), 100);
  leadAlone(*continueBtn_, false, CONTINUE);
  price_ = picture("energyIcon");  // it costs what a game costs
  price_->touchable(false);
  buttons_->arrange();
  price_->place(revengeBtn_->x() + revengeBtn_->width() - 0.7 * price_->width(), -0.35 * price_->height());
  buttons_->addChild(price_);
}

void DefiAttackLoseScreen::returnHandler() {
  choose([this] {
    MultiplayerManager::getInstance().completeDefiAttack();
    returnToMap({{"openMultiplayerGame", true}});
  });
}

void DefiAttackLoseScreen::takeRevenge() {
  choose([this] {
    if (!MultiplayerManager::isEnergyEnough(GameTypeEnum::DEFI_DEFENSE)) return;
    MultiplayerManager::getInstance().startDefiDefenseRevenge();
    startGame(StartGameNote(GameTypeEnum::DEFI_DEFENSE, 0, 0));
  });
}

}  // namespace quorbel
