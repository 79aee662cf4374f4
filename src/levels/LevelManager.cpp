#include "levels/LevelManager.h"

#include <algorithm>

#include "core/Config.h"
#include "core/Dimension.h"
#include "core/Logger.h"
#include "core/TextUtils.h"
#include "server/content/DatabaseManager.h"

namespace quorbel {

namespace {

constexpr const char* CHAMPIONS[] = {"champion_a_id", "champion_b_id", "champion_c_id",
                                     "champion_d_id", "champion_e_id", "champion_f_id"};

int poolOf(const Level& level) {
  if (level.index == LevelManager::firstLevelIndex) return QuestionEnum::LOCATION_TUTORIAL_GAME;
  return level.type == LevelEnum::TYPE_SPECIAL ? QuestionEnum::LOCATION_SPECIAL_GAME
                                               : QuestionEnum::LOCATION_REGULAR_GAME;
}

}  // namespace

LevelManager& LevelManager::instance() {
  static const auto manager = make<LevelManager>();
  return *manager;
}

void LevelManager::load() {
  DatabaseManager::instance().getChampions({this, &LevelManager::onChampions},
                                           {this, &LevelManager::onError});
}

void LevelManager::onError(const SqlError& error) {
  Logger::logToFile("[LevelManager]", error.message);
  dispatchEvent("error");
}

void LevelManager::onChampions(const Database::Rows& rows) {
  if (rows.empty()) Logger::log("db", "Champions is empty!");
  for (const Value& row : rows) {
    auto champion = std::make_shared<ChampionVO>();
    champion->parse(row, Dimension::resolution());
    champions_[champion->id] = champion;
  }
  DatabaseManager::instance().getLevels({this, &LevelManager::onLevels}, {this, &LevelManager::onError});
}

void LevelManager::onLevels(const Database::Rows& rows) {
  if (rows.empty()) Logger::log("db", "Levels is empty!");
  const auto version = TextUtils::versionCodeToInt(Config::appVersion());
  for (const Value& row : rows) {
    if (TextUtils::versionCodeToInt(row["target_version"].text()) > version) continue;
    auto level = std::make_shared<Level>();
    level->id = int(row["id"].integer());
    level->index = int(row["level"].integer());
    level->type = int(row["type"].integer());
    level->special_theme = int(row["special_theme"].integer());
    level->location = poolOf(*level);
    for (std::size_t i = 0; i < std::size(CHAMPIONS); ++i)
      level->champions[i] = getChampion(int(row[CHAMPIONS[i]].integer()));
    level->superChampion = getChampion(int(row["champion_super_id"].integer()));
    if (!level->superChampion || std::count(level->champions.begin(), level->champions.end(), nullptr)) {
      Logger::logToFile("[LevelManager]", "a champion is missing, left out, level", level->index);
      continue;
    }
    level->superChampion->isSuper = true;
    (level->type == LevelEnum::TYPE_SPECIAL ? special_ : default_)[level->id] = level;
  }
  dispatchEvent(COMPLETE);
}

LevelPtr LevelManager::getLevel(int position) const {
  if (position < 1 || position > int(sequence_.size())) return nullptr;
  const int id = sequence_[std::size_t(position - 1)];
  for (const Levels* levels : {&default_, &special_})
    if (const auto found = levels->find(id); found != levels->end()) return found->second;
  return nullptr;
}

int LevelManager::getNextDefaultLevelIndex(int position) const {
  for (int next = std::max(position, 1); next <= int(sequence_.size()); ++next)
    if (default_.count(sequence_[std::size_t(next - 1)])) return next - 1;
  return -1;
}

ChampionPtr LevelManager::getChampionForLevel(int position, int championIndex) const {
  const auto level = getLevel(position);
  if (!level || championIndex < 0 || championIndex >= int(level->champions.size())) return nullptr;
  return level->champions[std::size_t(championIndex)];
}

ChampionPtr LevelManager::getSuperChampionForLevel(int position) const {
  const auto level = getLevel(position);
  return level ? level->superChampion : nullptr;
}

ChampionPtr LevelManager::getChampion(int id) const {
  const auto found = champions_.find(id);
  return found == champions_.end() ? nullptr : found->second;
}

}  // namespace quorbel
