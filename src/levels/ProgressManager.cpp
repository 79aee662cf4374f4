#include "levels/ProgressManager.h"

#include "core/SOEnum.h"
#include "levels/LevelManager.h"

namespace quorbel {

namespace {

constexpr int STATUS_IS_SPECIAL = 2, STATUS_IS_COMPLETED = 3;

Value specialRecord(int id, const LevelProgress& progress) {
  return Value::Map{{"id", id},
                    {"type", Level::TYPE_SPECIAL},
                    {"viewIndex", -1},
                    {"status", progress.isComplete() ? STATUS_IS_COMPLETED : STATUS_IS_SPECIAL},
                    {"progress", progress.toObject()}};
}

}  // namespace

ProgressManager& ProgressManager::instance() {
  static const auto manager = make<ProgressManager>();
  return *manager;
}

ProgressManager::ProgressManager() : store_(SOEnum::PROGRESS_SO_NAME) {}

void ProgressManager::build() {
  missions_ = make<Missions>();
  const Value stored = store_.load();
  progress_ = read(stored["progress"]);
  for (const Value& record : stored["special"].list())
    special_[int(record["id"].integer())] = LevelProgress::fromObject(record["progress"]);
}

ProgressManager::Tree ProgressManager::read(const Value& stored) {
  Tree tree;
  for (const auto& [number, level] : stored.map()) {
    const int index = int(Value(number).integer());
    if (index > 0) tree[index] = LevelProgress::fromObject(level);
  }
  for (std::size_t i = 1; i < stored.list().size(); ++i)
    if (!stored.at(i).isNull()) tree[int(i)] = LevelProgress::fromObject(stored.at(i));
  return tree;
}

LevelProgress& ProgressManager::at(const Level& level) {
  return level.type == Level::TYPE_SPECIAL ? special_[level.id] : progress_[level.index];
}

const LevelProgress& ProgressManager::of(const Level& level) const {
  static const LevelProgress none;
  const bool isSpecial = level.type == Level::TYPE_SPECIAL;
  const Tree& tree = isSpecial ? special_ : progress_;
  const auto found = tree.find(isSpecial ? level.id : level.index);
  return found == tree.end() ? none : found->second;
}

ProgressChange ProgressManager::setProgress(const Level& level, int championIndex, int result) {
  const auto change = at(level).setProgress(championIndex, result);
  save();
  return change;
}

ProgressChange ProgressManager::addToProgress(const Level& level, int championIndex, int slot, int points) {
  const auto change = at(level).addToProgress(championIndex, slot, points);
  save();
  return change;
}

void ProgressManager::setLevelProgress(const Level& level, int result) {
  at(level).setLevelProgress(result);
  save();
}

bool ProgressManager::levelIsOpen(const Level& level) const {
  if (level.type == Level::TYPE_SPECIAL || level.index == 1 || progress_.count(level.index)) return true;
  const auto previous = progress_.find(level.index - 1);
  return previous != progress_.end() && previous->second.isComplete();
}

int ProgressManager::getLastOpenedLevelIndex() const {
  const LevelManager& levels = LevelManager::instance();
  int last = 1;
  for (int position = 1; position <= levels.levelsCount(); ++position) {
    const auto level = levels.getLevel(position);
    if (level && level->type == Level::TYPE_DEFAULT && levelIsOpen(*level)) last = position;
  }
  return last;
}

int ProgressManager::getChallengedChampionsCount() const {
  int count = 0;
  for (const Tree* tree : {&progress_, &special_})
    for (const auto& [key, level] : *tree) count += level.beatenChampions();
  return count;
}

int ProgressManager::missionCountResult() {
  const int result = missions_->checkMission();
  missions_->endMission();
  missions_->save();
  syncronize();
  return result;
}

void ProgressManager::save(bool sync) {
  Value progress = Value::Map{};
  for (const auto& [index, level] : progress_) progress.set(std::to_string(index), level.toObject());
  Value::List special;
  for (const auto& [id, level] : special_) special.push_back(specialRecord(id, level));
  store_.save(Value::Map{{"progress", progress}, {"special", special}});
  if (sync) syncronize();
}

void ProgressManager::resetProgress() {
  progress_.clear();
  special_.clear();
  missions_->reset();
  missions_->save();
  save(false);
}

void ProgressManager::setForceProgress(const Value& document) {
  if (document.has("l")) progress_ = read(document["l"]);
  special_.clear();
  for (const Value& record : document["sl"].list())
    special_[int(record["id"].integer())] = LevelProgress::fromObject(record["p"]);
  if (document.has("m")) missions_->setForceProgress(document["m"]);
  missions_->save();
  save(false);
}

}  // namespace quorbel
