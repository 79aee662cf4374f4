/*
 * Keeps the player's missions and takes the current one from its definition to its result.
 * Definitions come from the database, while the player's records and a drawn theme come from the
 * store, where read() and save() handle both together. defineCurrentMission() joins a definition
 * and a record in an objective from the pool. The popups, the counting of answers and
 * checkMission() then work on that objective, so it has to be defined first.
 */
#include "duels/missions/Missions.h"

#include <algorithm>

#include "core/Constants.h"
#include "core/GameTypeEnum.h"
#include "core/NavigationNotes.h"
#include "core/SOEnum.h"
#include "device/AppLife.h"
#include "duels/missions/MissionFirstTimePopup.h"
#include "duels/missions/MissionInfoPopup.h"
#include "duels/missions/MissionSkipPopup.h"
#include "notes/DuelNotes.h"
#include "notes/GameNotes.h"
#include "notes/LevelNotes.h"
#include "server/content/DatabaseManager.h"

namespace quorbel {

Missions& Missions::inst() {
  static const auto missions = make<Missions>();
  return *missions;
}

Missions::Missions() : store_(SOEnum::MISSIONS_SO_NAME) {}

void Missions::build() {
  // The skip flow must exist before runSkipFlow() or stopSkipFlow() is called, because both use
  // skipFlow_ without a check.
  skipFlow_ = make<MissionSkipFlow>();
  read();
  AppLife::inst().addEventListener(AppLife::DEACTIVATE, {this, &Missions::onDeactivate});
  AppLife::inst().addEventListener(AppLife::ACTIVATE, {this, &Missions::onActivate});
}

void Missions::read() {
  const Value stored = store_.load();
  progress_.replace(stored["progress"]);
  theme_ = stored["missionData"];
  // With no usable theme stored, theme_ becomes a map with the id -1, so that the popup can still
  // look up its fields.
  if (!theme_.isMap()) keepTheme();
}

void Missions::save() { store_.save(Value::Map{{"progress", progressToArray()}, {"missionData", theme_}}); }

SyncResult Missions::updateMissionsProgress(const Value& list) {
  const SyncResult result = progress_.takeBetter(list);
  // An answer that isn't a list isn't written to the store, though the result then still has
  // needSave set.
  if (list.isList()) save();
  return result;
}

// ---- definitions

void Missions::intiMissions(const std::vector<int>& ids, Callback<> ready) {
  const auto take = [this, ready](const Database::Rows& rows) {
    // The old definitions go when the rows arrive, not when they are asked for, so getMission()
    // finds them until then.
    definitions_.clear();
    for (const Value& row : rows) {
      const auto mission = makeMissionVO(row);
      definitions_[mission->id] = mission;
    }
    ready();
  };
  DatabaseManager::instance().getMission(ids, {this, take});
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
  return progress_.of(missionId, position, championIndex);
}

void Missions::defineCurrentMission(MissionPtr definition, int position, int championIndex) {
  current_ = definition ? pool_.getMission(*definition) : nullptr;
  if (!current_) return;
  const auto progress = getProgress(definition->id, position, championIndex);
  // takeBetter() can raise `fails` without touching `canSkip`, and a record that of() has just
  // made hasn't had it worked out, so it is brought up to date before the popups see it.
  MissionsProgress::updateCanSkip(*progress);
  current_->bind(std::move(definition), progress);
}

// ---- on the map

void Missions::showFirstTimeMissionPopup(Callback<> closed) {
  if (!current_) return closed();
  sendNotification(ShowPopupNote(
      MissionFirstTimePopup::NAME,
      {MissionFirstTimePopup::PROGRESS(current_->progress()),
       MissionFirstTimePopup::MISSION(current_->mission()), MissionFirstTimePopup::CLOSE_CALLBACK(closed)}));
}

void Missions::showMissionInfoPopup(int specialTheme, int location) {
  if (!current_) return;
  MissionVO& mission = *current_->mission();
  // A theme drawn earlier goes back into the mission, whose definition may have been loaded anew.
  // With {id: 7, themeID: 3} kept, mission 7 gets 3, the test for -1 below fails, and the same
  // theme is offered without another draw.
  if (mission.isOnTheme() && theme_["id"].integer() == mission.id) {
    mission.themeID = int(theme_["themeID"].integer());
    mission.theme = theme_["theme"].text();
  }
  if (mission.isOnTheme() && mission.themeID == -1)
    drawTheme(specialTheme, location);
  else
    offer();
}

void Missions::drawTheme(int specialTheme, int location) {
  const auto take = [this, mission = current_->mission()](const Database::Rows& rows) {
    if (!current_ || current_->mission() != mission) return;  // the player has gone on to another one
    if (mission->themeID != -1) return;                       // the sign was touched twice
    mission->theme.clear();
    // If no row comes, nothing is kept and themeID stays -1, so the next opening asks for a theme
    // again.
    if (!rows.empty()) {
      mission->takeTheme(rows.front());
      keepTheme(mission->id, mission->themeID, mission->theme);
      save();
    }
    offer();  // without a theme the game finds its questions itself
  };
  DatabaseManager::instance().getMissionTheme(specialTheme, location, {this, take});
}

void Missions::keepTheme(int missionId, int themeID, const std::string& theme) {
  theme_ = Value::Map{{"id", missionId}, {"themeID", themeID}, {"theme", theme}};
}

void Missions::offer() {
  sendNotification(ShowPopupNote(
      MissionInfoPopup::NAME,
      {MissionInfoPopup::MISSION_VO(current_->mission()), MissionInfoPopup::PROGRESS_VO(current_->progress()),
       MissionInfoPopup::CALLBACK({this, &Missions::onOfferClosed})}));
}

void Missions::onOfferClosed(int choice) {
  if (!current_) return;
  const auto progress = current_->progress();
  // This returns before keepTheme(), so the drawn theme stays with the mission while the player
  // decides about skipping.
  if (choice == MissionInfoPopup::SKIP) return showMissionSkipPopup(progress);
  sendNotification(StartGameNote(GameTypeEnum::MISSION, progress->level, progress->champion));
  keepTheme();
}

void Missions::showMissionSkipPopup(const MissionProgressPtr& progress) {
  const auto skipped = [this] { sendNotification(SyncStatusNote(SyncStatusNote::STATUS_HAVE_NEW_RESULT)); };
  sendNotification(ShowPopupNote(MissionSkipPopup::NAME, {MissionSkipPopup::PROGRESS(progress),
                                                          MissionSkipPopup::CALLBACK({this, skipped})}));
}

void Missions::skip(MissionProgressVO& progress) {
  progress.progress = MissionProgressVO::SKIPPED;
  // Saved before the event, so that listeners find the skipped state already stored.
  save();
  dispatchEvent(SKIPPED);
}

// ---- the game

int Missions::updateQuestionStats(int questionIndex, int answerResult) {
  if (!current_) return MissionResult::OPEN;
  current_->updateQuestionStats(questionIndex, answerResult);
  const int status = current_->status();
  sendNotification(MissionProgressUpdateNote(current_->getPecent()));
  return status;
}

int Missions::checkMission() {
  if (!current_) return MissionResult::NONE;
  MissionProgressVO& progress = *current_->progress();
  const bool accomplished = current_->check();
  if (accomplished)
    progress.progress = MissionProgressVO::ACCOMPLISHED;
  else
    progress.fails = std::min(progress.fails + 1, MissionProgressVO::MOST_FAILS);
  // `fails` may just have reached the limit for skipping. The change is made in memory; storing it
  // takes a call of save().
  MissionsProgress::updateCanSkip(progress);
  return accomplished ? MissionResult::ACCOMPLISHED : MissionResult::FAILED;
}

void Missions::endMission() {
  if (current_) current_->endMission();
}

// Who leaves the game and never comes back has failed the mission.
void Missions::onDeactivate() {
  if (countedAway_ || !current_ || !current_->inProgress()) return;
  // The record itself is remembered, because current_ may be another mission by the time the
  // player returns. With 2 failures, 3 are stored now; coming back makes it 2 again, while a game
  // that is closed leaves 3.
  countedAway_ = current_->progress();
  ++countedAway_->fails;
  save();
}

void Missions::onActivate() {
  if (!countedAway_) return;
  // Emptying countedAway_ in the same step makes sure that one departure is taken back just once.
  --std::exchange(countedAway_, nullptr)->fails;
  save();
}

}  // namespace quorbel
