#pragma once

#include <map>

#include "core/AbstractModel.h"
#include "core/SORepository.h"
#include "duels/BaseMission.h"
#include "server/SyncResult.h"

namespace quorbel {

// The missions that guard champions: their definitions, what the player has achieved on each, and the one
// being presented or played. Owned by the progress manager.
class Missions : public AbstractModel {
 public:
  using MissionPtr = BaseMission::MissionPtr;
  using CurrentMission = std::shared_ptr<BaseMission>;
  Missions();

  void intiMissions(const std::vector<int>& ids, Callback<> ready = nullptr);  // of the level that opens
  MissionPtr getMission(int id) const;                                         // none while unknown
  MissionProgressPtr getProgress(int missionId, int position, int championIndex);
  void defineCurrentMission(MissionPtr definition, int position, int championIndex);
  const CurrentMission& currentMission() const { return current_; }  // may be none
  int getCurrentMissionFails() const { return current_ ? current_->progress->fails : 0; }

  void showFirstTimeMissionPopup(Callback<> closed);          // the current one is presented
  void showMissionInfoPopup(int specialTheme, int location);  // and offered

  // Counts an answer and tells whether the mission is accomplished (1), possible (-1) or out of reach (0).
  int updateQuestionStats(int questionIndex, int answerResult);
  int checkMission();  // at the end: 1 accomplished, 0 failed, -2 there is none
  void endMission();

  void save();
  Value progressToArray() const;
  SyncResult updateMissionsProgress(const Value& list);  // the server's; no list: it wants this one
  void setForceProgress(const Value& list);
  void reset() { progress_.clear(); }
  static MissionPtr makeMissionVO(const Value& row);  // of table Mission

 protected:
  void build() override;

 private:
  void countAway(int fails);
  void updateCanSkip(MissionProgressVO& progress) const;

  SORepository store_;
  std::map<int, MissionPtr> definitions_;
  std::map<std::pair<int, int>, MissionProgressPtr> progress_;  // by position and champion
  CurrentMission current_;
};

}  // namespace quorbel
