#include "social/MultiplayerManager.h"

namespace quorbel {

MultiplayerManager& MultiplayerManager::getInstance() {
  static const auto manager = make<MultiplayerManager>();
  return *manager;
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
