#include "play/GameRoad.h"

#include <algorithm>
#include <stdexcept>

#include "core/Constants.h"
#include "core/GameTypeEnum.h"
#include "core/SoundEnum.h"
#include "levels/LevelSystem.h"
#include "play/GameResult.h"
#include "play/GameSteps.h"

namespace quorbel {

namespace {

bool neverPlayed(int level, int champion) {
  return int(LevelSystem::inst().getProgressForLevel(level).size()) <= champion;
}

}  // namespace

const GameRoad& GameRoad::of(int gameType) {
  using Const = GameConst;
  using Type = GameTypeEnum;
  using Sound = SoundEnum;
  static const GameRoad roads[] = {
      {.gameType = Type::QUESTION,
       .splash = "question",
       .music = Sound::QUESTION_PLAY,
       .cost = Const::PARAM_COST_QUESTION,
       .reward = Const::PARAM_REWARD_QUESTION,
       .timer = Const::PARAM_QUESTION_TIMER,
       .opponentOwner = -1,
       .ask = GameSteps::askForQuestion,
       .setUp = GameSteps::setUpQuestion,
       .count = &GameResult::countQuestion},
      {.gameType = Type::CHAMPION,
       .splash = "champion",
       .music = Sound::QUESTION_SPLASHSCREEN,
       .cost = Const::PARAM_COST_DEFY_C,
       .reward = Const::PARAM_REWARD_DEFY_C,
       .timer = Const::PARAM_QUESTION_TIMER,
       .isFree = neverPlayed,
       .tag = "Jeu::Competition::Defi_champion::Defi_champion",
       .atlases = {},
       .textures = {"championBackground"},
       .opponentOwner = ThemeOwnerEnum::AI,
       .ask = GameSteps::askForChampion,
       .setUp = GameSteps::setUpChampion,
       .count = &GameResult::countChampionDuel},
      {.gameType = Type::SUPER_CHAMPION,
       .splash = "superChampion",
       .music = Sound::QUESTION_SPLASHSCREEN,
       .cost = Const::PARAM_COST_DEFY_SC,
       .reward = Const::PARAM_REWARD_DEFY_SC,
       .timer = Const::PARAM_QUESTION_TIMER,
       .isFree = [](int level, int) { return neverPlayed(level, Constants::CHAMPIONS_COUNT_IN_LEVEL); },
       .tag = "Jeu::Competition::Defi_super_champion::Defi_super_champion",
       .atlases = {"ui_gold"},
       .textures = {"championBackground"},
       .opponentOwner = ThemeOwnerEnum::AI,
       .ask = GameSteps::askForSuperChampion,
       .setUp = GameSteps::setUpSuperChampion,
       .count = &GameResult::countSuperChampionDuel},
      {.gameType = Type::DEFI_DEFENSE,
       .splash = "defiDefense",
       .music = Sound::QUESTION_SPLASHSCREEN,
       .cost = Const::PARAM_COST_DEFY_FRIEND,
       .timer = Const::PARAM_MULTIPLAYER_QUESTION_TIMER,
       .advert = true,
       .atlases = {"ui_gold", "defiGame"},
       .textures = {"championBackground"},
       .opponentOwner = ThemeOwnerEnum::FRIEND,
       .ask = GameSteps::askForDefence,
       .offer = GameSteps::offerDefence,
       .setUp = GameSteps::setUpDefence,
       .count = &GameResult::countDefence},
      {.gameType = Type::DEFI_ATTACK,
       .splash = "defiAttack",
       .music = Sound::QUESTION_SPLASHSCREEN,
       .cost = Const::PARAM_COST_DEFY_FRIEND,
       .reward = Const::PARAM_REWARD_DEFY_FRIEND,
       .timer = Const::PARAM_MULTIPLAYER_QUESTION_TIMER,
       .advert = true,
       .atlases = {"ui_gold", "defiGame"},
       .textures = {"championBackground"},
       .opponentOwner = ThemeOwnerEnum::FRIEND,
       .ask = GameSteps::askForAttack,
       .setUp = GameSteps::setUpAttack,
       .count = &GameResult::countAttack},
      {.gameType = Type::MISSION,
       .splash = "missionGold",
       .music = Sound::QUESTION_SPLASHSCREEN,
       .cost = Const::PARAM_COST_MISSION,
       .timer = Const::PARAM_QUESTION_TIMER,
       .isFree = [](int, int) { return ProgressManager::missions().getCurrentMissionFails() == 0; },
       .atlases = {"missiongfx_ingame"},
       .opponentOwner = -1,
       .ask = GameSteps::askForMission,
       .setUp = GameSteps::setUpMission,
       .count = &GameResult::countMission},
  };
  const auto found = std::ranges::find(roads, gameType, &GameRoad::gameType);
  if (found == std::end(roads)) throw std::out_of_range("Unknown game type " + std::to_string(gameType));
  return *found;
}

}  // namespace quorbel
