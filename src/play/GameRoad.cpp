#include "play/GameRoad.h"

#include <stdexcept>

#include "core/Constants.h"
#include "core/SoundEnum.h"
#include "levels/LevelSystem.h"
#include "play/GameNotes.h"
#include "play/GameResult.h"
#include "play/GameRun.h"
#include "play/GameTypeEnum.h"
#include "shop/PurchaseManager.h"
#include "social/MultiplayerManager.h"

namespace quorbel {

namespace {

constexpr int CHAMPION_STEP = 2, SUPER_CHAMPION_STEP = 3, SUPER_CHAMPION = 6;

MultiplayerManager& players() { return MultiplayerManager::getInstance(); }

bool neverPlayed(int level, int champion) {
  return int(LevelSystem::inst().getProgressForLevel(level).size()) <= champion;
}

std::vector<int> tokens(const GameRun& run) {
  return LevelSystem::inst().getProgressForChampion(run.levelIndex, run.championIndex);
}

// A duel counts as lost until it is won, so leaving it never pays.
void askForDuel(GameRun& run, const ChampionPtr& champion, int step, Callback<bool> ready) {
  if (!champion) return ready(false);
  run.playerAI->initChampion(champion);
  run.questions->initQuizz(champion->id, step, *run.level, std::move(ready));
}

void askForQuestion(GameRun& run, Callback<bool> ready) {
  run.questions->initQuestion(*run.level, std::move(ready));
}

void askForChampion(GameRun& run, Callback<bool> ready) {
  const auto& champions = run.level->champions;
  const std::size_t index = std::size_t(run.championIndex);
  LevelSystem::inst().setProgress(run.levelIndex, run.championIndex, run.questionIndex, 0);
  askForDuel(run, index < champions.size() ? champions[index] : nullptr, CHAMPION_STEP, std::move(ready));
}

void askForSuperChampion(GameRun& run, Callback<bool> ready) {
  LevelSystem::inst().setLevelProgress(run.levelIndex, 0);
  askForDuel(run, run.level->superChampion, SUPER_CHAMPION_STEP, std::move(ready));
}

void askForDefence(GameRun& run, Callback<bool> ready) {
  if (!players().currentDefi) return ready(false);
  run.questions->getThemesForFriend(std::move(ready));
}

void askForAttack(GameRun& run, Callback<bool> ready) {
  const auto& duel = players().currentDefi;
  if (!duel) return ready(false);
  run.questions->getThemesForFriendByIDs(duel->themesIDS, duel->defenderThemeID, duel->attackerThemeID,
                                         std::move(ready));
}

void askForMission(GameRun& run, Callback<bool> ready) {
  const auto& current = ProgressManager::missions().currentMission();
  if (!current) return ready(false);
  run.questions->initMission(current->mission, *run.level, std::move(ready));
}

// A defence is known to the server from here on, even when the player never comes back to it.
void keepDefence(int defenderTheme, int attackerTheme) {
  auto& duel = *players().currentDefi;
  duel.defenderThemeID = defenderTheme, duel.attackerThemeID = attackerTheme;
  players().updateDDProgressInCache();
}

void offerDefence(GameRun& run) {
  const auto& themes = run.questions->themes();
  auto& ids = players().currentDefi->themesIDS;
  ids.clear();
  for (const auto& theme : themes) ids.push_back(theme.id);
  keepDefence(ids[0], ids[1]);
}

void setUpQuestion(GameRun& run) {
  run.timer->sendNotification(InitQuestionGameNote(run.player, tokens(run), run.questionIndex));
}

void setUpChampion(GameRun& run) {
  run.timer->sendNotification(InitChampionGameNote(run.player, run.playerAI, tokens(run)));
  PurchaseManager::instance().checkForSosJetons();
}

void setUpSuperChampion(GameRun& run) {
  run.timer->sendNotification(InitSuperChampionGameNote(run.player, run.playerAI));
  PurchaseManager::instance().checkForSosJetons();
}

void setUpDefence(GameRun& run) {
  keepDefence(run.playerTheme.id, run.opponentTheme.id);
  run.timer->sendNotification(InitFriendGameNote(run.player, nullptr, run.road.gameType));
}

void setUpAttack(GameRun& run) {
  run.timer->sendNotification(
      InitFriendGameNote(run.player, players().currentDefi->getOpponent(), run.road.gameType));
}

void setUpMission(GameRun& run) {
  const auto& current = ProgressManager::missions().currentMission();
  current->start();
  if (current->mission->timer > 0) {
    run.timer->mode = QuestionGameTimer::MODE_GLOBAL;
    run.timer->startTimerValue = run.timer->questionTime = current->mission->timer;
  }
  run.timer->sendNotification(InitMissionGameNote(run.player, run.road.gameType, current->mission));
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
       .ask = askForQuestion,
       .setUp = setUpQuestion,
       .count = &GameResult::countQuestion},
      {.gameType = Type::CHAMPION,
       .splash = "champion",
       .music = Sound::QUESTION_SPLASHSCREEN,
       .cost = Const::PARAM_COST_DEFY_C,
       .reward = Const::PARAM_REWARD_DEFY_C,
       .timer = Const::PARAM_QUESTION_TIMER,
       .isFree = neverPlayed,
       .tag = "Jeu::Competition::Defi_champion::Defi_champion",
       .atlases = {"tutorial"},
       .textures = {"championBackground"},
       .opponentOwner = ThemeOwnerEnum::AI,
       .ask = askForChampion,
       .setUp = setUpChampion,
       .count = &GameResult::countChampionDuel},
      {.gameType = Type::SUPER_CHAMPION,
       .splash = "superChampion",
       .music = Sound::QUESTION_SPLASHSCREEN,
       .cost = Const::PARAM_COST_DEFY_SC,
       .reward = Const::PARAM_REWARD_DEFY_SC,
       .timer = Const::PARAM_QUESTION_TIMER,
       .isFree = [](int level, int) { return neverPlayed(level, SUPER_CHAMPION); },
       .tag = "Jeu::Competition::Defi_super_champion::Defi_super_champion",
       .atlases = {"tutorial", "ui_gold"},
       .textures = {"championBackground"},
       .opponentOwner = ThemeOwnerEnum::AI,
       .ask = askForSuperChampion,
       .setUp = setUpSuperChampion,
       .count = &GameResult::countSuperChampionDuel},
      {.gameType = Type::DEFI_DEFENSE,
       .splash = "defiDefense",
       .music = Sound::QUESTION_SPLASHSCREEN,
       .cost = Const::PARAM_COST_DEFY_FRIEND,
       .reward = Const::PARAM_REWARD_DEFY_FRIEND,
       .timer = Const::PARAM_MULTIPLAYER_QUESTION_TIMER,
       .advert = true,
       .atlases = {"tutorial", "ui_gold", "defiGame"},
       .textures = {"championBackground"},
       .opponentOwner = ThemeOwnerEnum::FRIEND,
       .ask = askForDefence,
       .offer = offerDefence,
       .setUp = setUpDefence,
       .count = &GameResult::countDefence},
      {.gameType = Type::DEFI_ATTACK,
       .splash = "defiAttack",
       .music = Sound::QUESTION_SPLASHSCREEN,
       .cost = Const::PARAM_COST_DEFY_FRIEND,
       .reward = Const::PARAM_REWARD_DEFY_FRIEND,
       .timer = Const::PARAM_MULTIPLAYER_QUESTION_TIMER,
       .advert = true,
       .atlases = {"tutorial", "ui_gold", "defiGame"},
       .textures = {"championBackground"},
       .opponentOwner = ThemeOwnerEnum::FRIEND,
       .ask = askForAttack,
       .setUp = setUpAttack,
       .count = &GameResult::countAttack},
      {.gameType = Type::MISSION,
       .splash = "missionGold",
       .music = Sound::QUESTION_SPLASHSCREEN,
       .cost = Const::PARAM_COST_MISSION,
       .timer = Const::PARAM_QUESTION_TIMER,
       .isFree = [](int, int) { return ProgressManager::missions().getCurrentMissionFails() == 0; },
       .atlases = {"missiongfx_ingame"},
       .opponentOwner = -1,
       .ask = askForMission,
       .setUp = setUpMission,
       .count = &GameResult::countMission},
  };
  if (gameType < 0 || gameType >= int(std::size(roads)))
    throw std::out_of_range("Unknown game type " + std::to_string(gameType));
  return roads[gameType];
}

}  // namespace quorbel
