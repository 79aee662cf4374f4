#pragma once

#include <map>

#include "core/AbstractModel.h"
#include "core/SORepository.h"
#include "duels/missions/MissionPool.h"
#include "duels/missions/MissionResult.h"
#include "duels/missions/MissionSkipFlow.h"
#include "duels/missions/MissionsProgress.h"

namespace quorbel {

// The missions that guard champions: their definitions, what the player has achieved on each, and the one
// being presented or played. What the player achieves travels with the progress on levels.
class Missions : public AbstractModel {
 public:
  using MissionPtr = BaseMission::MissionPtr;
  using CurrentMission = MissionPool::Objective;
  static constexpr const char* SKIPPED = "skipped";  // raised when the player has paid to skip one
  static Missions& inst();
  Missions();

  void intiMissions(const std::vector<int>& ids, Callback<> ready = nullptr);  // of the level that opens
  MissionPtr getMission(int id) const;                                         // none while unknown
  MissionProgressPtr getProgress(int missionId, int position, int championIndex);
  void defineCurrentMission(MissionPtr definition, int position, int championIndex);
  const CurrentMission& currentMission() const { return current_; }  // may be none
  int getCurrentMissionFails() const { return current_ ? current_->progress()->fails : 0; }

  // Popups for the current mission: it is presented, offered, and may be skipped.
  void showFirstTimeMissionPopup(Callback<> closed);
  void showMissionInfoPopup(int specialTheme, int location);
  void showMissionSkipPopup(const MissionProgressPtr& progress);
  void runSkipFlow(int type, Callback<> paid) { skipFlow_->run(current_, type, std::move(paid)); }
  void stopSkipFlow() { skipFlow_->stop(); }
  void skip(MissionProgressVO& progress);  // it has been paid for

  // Both answer with a MissionResult.
  int updateQuestionStats(int questionIndex, int answerResult);
  int checkMission();  // at the end
  void endMission();

  void read();  // at the start, and when the record is another player's
  void save();
  Value progressToArray() const { return progress_.toArray(); }
  SyncResult updateMissionsProgress(const Value& list);  // the server's; no list: it wants this one
  void setForceProgress(const Value& list) { progress_.replace(list); }
  void reset() { progress_.clear(); }
  static MissionPtr makeMissionVO(const Value& row);  // of table Mission

 protected:
  void build() override;

 private:
  void drawTheme(int specialTheme, int location);
  void keepTheme(int missionId = -1, int themeID = -1, const std::string& theme = "");
  void offer();
  void onOfferClosed(int choice);
  void onDeactivate();
  void onActivate();

  SORepository store_;
  std::map<int, MissionPtr> definitions_;
  MissionsProgress progress_;
  MissionPool pool_;
  CurrentMission current_;
  Value theme_;  // drawn for a mission that isn't played yet: id, themeID, theme
  std::shared_ptr<MissionSkipFlow> skipFlow_;
  MissionProgressPtr countedAway_;  // has one failure more for as long as the game is in the background
};

}  // namespace quorbel
