#include "duels/Missions.h"

#include "core/Constants.h"
#include "core/NavigationNotes.h"
#include "core/SOEnum.h"
#include "device/AppLife.h"
#include "notes/DuelNotes.h"
#include "notes/GameNotes.h"
#include "notes/GameTypeEnum.h"
#include "server/content/DatabaseManager.h"

namespace quorbel {

namespace {
constexpr int READING_TIME = 5000;
}

Missions::Missions() : store_(SOEnum::MISSIONS_SO_NAME) {}

void Missions::build() {
  setForceProgress(store_.load()["progress"]);
  // A mission left for good counts as failed; one that the player comes back to doesn't.
  AppLife::inst().addEventListener(AppLife::DEACTIVATE, {this, [this] { countAway(1); }});
  AppLife::inst().addEventListener(AppLife::ACTIVATE, {this, [this] { countAway(-1); }});
}

void Missions::countAway(int fails) {
  if (!current_ || !current_->inProgress()) return;
  current_->progress->fails += fails;
  save();
}

void Missions::intiMissions(const std::vector<int>& ids, Callback<> ready) {
  DatabaseManager::instance().getMission(ids, {this, [this, ready](const Database::Rows& rows) {
                                                 definitions_.clear();
                                                 for (const Value& row : rows) {
                                                   const auto mission = makeMissionVO(row);
                                                   definitions_[mission->id] = mission;
                                                 }
                                                 ready();
                                               }});
}

Missions::MissionPtr Missions::makeMissionVO(const Value& row) {
  Value full = row;
  for (const char* name : {GameConst::PARAM_MISSION_AMOUNT_FAILURES, GameConst::PARAM_COST_MISSION,
                           GameConst::PARAM_MISSION_AMOUNT_CREDITS})
    full.set(name, Constants::getGameConst(name));
  auto mission = std::make_shared<MissionVO>();
  mission->fromObject(full);
  return mission;
}

Missions::MissionPtr Missions::getMission(int id) const {
  const auto found = definitions_.find(id);
  return found == definitions_.end() ? nullptr : found->second;
}

MissionProgressPtr Missions::getProgress(int missionId, int position, int championIndex) {
  auto& record = progress_[{position, championIndex}];
  if (!record) {
    record = std::make_shared<MissionProgressVO>();
    record->id = missionId;
    record->level = position;
    record->champion = championIndex;
  }
  return record;
}

void Missions::defineCurrentMission(MissionPtr definition, int position, int championIndex) {
  current_ = nullptr;
  if (!definition || definition->goal < 0 || definition->goal > 3) return;
  const auto progress = getProgress(definition->id, position, championIndex);
  updateCanSkip(*progress);
  current_ = std::make_shared<BaseMission>(std::move(definition), progress);
}

void Missions::updateCanSkip(MissionProgressVO& progress) const {
  const int failures = int(Constants::getGameConst(GameConst::PARAM_MISSION_AMOUNT_FAILURES).integer());
  progress.canSkip = progress.fails >= failures ? 1 : 0;
}

void Missions::showFirstTimeMissionPopup(Callback<> closed) {
  if (current_) {
    sendNotification(
        ShowPopupNote("BottomPopup", {{"text", current_->mission->description}, {"delay", READING_TIME}}));
    current_->progress->progress = MissionProgressVO::PRESENTED;
    save();
  }
  closed();
}

void Missions::showMissionInfoPopup(int /*specialTheme*/, int /*location*/) {
  if (current_)
    sendNotification(
        StartGameNote(GameTypeEnum::MISSION, current_->progress->level, current_->progress->champion));
}

int Missions::updateQuestionStats(int questionIndex, int answerResult) {
  if (!current_) return -1;
  current_->updateQuestionStats(questionIndex, answerResult);
  const int status = current_->status();
  sendNotification(MissionProgressUpdateNote(current_->getPecent()));
  return status;
}

int Missions::checkMission() {
  if (!current_) return -2;
  MissionProgressVO& progress = *current_->progress;
  const int result = current_->check();
  if (result == 1) progress.progress = MissionProgressVO::ACCOMPLISHED;
  if (result == 0) progress.fails++;
  updateCanSkip(progress);
  return result;
}

void Missions::endMission() {
  if (current_) current_->endMission();
}

void Missions::save() { store_.save(Value::Map{{"progress", progressToArray()}}); }

Value Missions::progressToArray() const {
  Value::List list;
  for (const auto& [place, record] : progress_) list.push_back(record->toObject());
  return list;
}

SyncResult Missions::updateMissionsProgress(const Value& list) {
  SyncResult result{.needSave = !list.isList() || progress_.size() > list.size()};
  const auto takeHigher = [&result](int& own, const Value& other) {
    result.needSave |= other.isNull() || other.integer() < own;
    if (other.isNull() || other.integer() <= own) return;
    own = int(other.integer());
    result.wasBetterResults = true;
  };
  for (const Value& sent : list.list()) {
    MissionProgressVO place;
    place.fromObject(sent);
    auto& record = *getProgress(place.id, place.level, place.champion);
    takeHigher(record.fails, sent["fails"]);
    takeHigher(record.progress, sent["progress"]);
  }
  if (list.isList()) save();
  return result;
}

void Missions::setForceProgress(const Value& list) {
  progress_.clear();
  for (const Value& stored : list.list()) {
    auto record = std::make_shared<MissionProgressVO>();
    record->fromObject(stored);
    updateCanSkip(*record);
    progress_[{record->level, record->champion}] = record;
  }
}

}  // namespace quorbel
