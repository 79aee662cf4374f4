#include "levels/TestGames.h"

#include <algorithm>

#include "duels/Missions.h"
#include "levels/ProgressManager.h"
#include "play/GameNotes.h"
#include "play/GameTypeEnum.h"
#include "social/MultiplayerManager.h"

namespace quorbel {

namespace {

constexpr struct {
  const char* label;
  int gameType;
} GAMES[] = {{"Duel", GameTypeEnum::CHAMPION},
             {"Super", GameTypeEnum::SUPER_CHAMPION},
             {"Défense", GameTypeEnum::DEFI_DEFENSE},
             {"Attaque", GameTypeEnum::DEFI_ATTACK},
             {"Mission", GameTypeEnum::MISSION}};
constexpr int ANY_MISSION = 1;

}  // namespace

void TestGames::build() {
  double left = 0;
  for (const auto& game : GAMES) {
    auto button = make<Button>();
    button->labelSetup(Value::Map{{"width", 118}, {"height", 64}, {"autoSize", "none"}});
    button->text(game.label);
    button->fontSize(18);
    button->x(left);
    button->addEventListener(BaseButton::CLICK, {this, [this, type = game.gameType] { start(type); }});
    addChild(button);
    left += 124;
  }
}

void TestGames::start(int gameType) {
  const auto [position, champion] = place_();
  if (gameType == GameTypeEnum::DEFI_DEFENSE) MultiplayerManager::getInstance().prepareDefence();
  if (gameType == GameTypeEnum::DEFI_ATTACK) MultiplayerManager::getInstance().prepareAttack();
  const int index = std::min(champion, 5);
  gameType == GameTypeEnum::MISSION ? startMission(position, index) : startGame(gameType, position, index);
}

void TestGames::startMission(int position, int champion) {
  Missions& missions = ProgressManager::missions();
  missions.intiMissions({ANY_MISSION}, {this, [this, position = position, champion] {
                                          Missions& missions = ProgressManager::missions();
                                          missions.defineCurrentMission(missions.getMission(ANY_MISSION),
                                                                        position, champion);
                                          startGame(GameTypeEnum::MISSION, position, champion);
                                        }});
}

void TestGames::startGame(int gameType, int position, int champion) {
  ProgressManager::instance().sendNotification(StartGameNote(gameType, position, champion));
}

}  // namespace quorbel
