#pragma once

#include <map>

#include "core/AbstractModel.h"
#include "core/SORepository.h"
#include "duels/missions/MissionPool.h"
#include "duels/missions/MissionResult.h"
#include "duels/missions/MissionSkipFlow.h"
#include "duels/missions/MissionsProgress.h"

namespace quorbel {

// The missions that guard champions: their definitions, what the player has achieved on each, and the current
// one, which is being presented or played. What he has achieved is synchronised with the server, together
// with his progress in the levels.
class Missions : public AbstractModel {
 public:
  using MissionPtr = BaseMission::MissionPtr;
  using CurrentMission = MissionPool::Objective;
  static constexpr const char* SKIPPED = "skipped";  // raised when the player has paid to skip one
  static Missions& inst();
  Missions();

  // Loads the definitions of the missions with these ids, which belong to the level that opens.
  void intiMissions(const std::vector<int>& ids, Callback<> ready = nullptr);
  MissionPtr getMission(int id) const;  // null if it isn't loaded
  MissionProgressPtr getProgress(int missionId, int position, int championIndex);
  void defineCurrentMission(MissionPtr definition, int position, int championIndex);
  const CurrentMission& currentMission() const { return current_; }  // null if there is none
  int getCurrentMissionFails() const { return current_ ? current_->progress()->fails : 0; }

  // The popups that present the current mission, offer to play it, and offer to skip it.
  void showFirstTimeMissionPopup(Callback<> closed);
  void showMissionInfoPopup(int specialTheme, int location);
  void showMissionSkipPopup(const MissionProgressPtr& progress);
  void runSkipFlow(int type, Callback<> paid) { skipFlow_->run(current_, type, std::move(paid)); }
  void stopSkipFlow() { skipFlow_->stop(); }
  void skip(MissionProgressVO& progress);  // when the player has paid for it

  // Both return a MissionResult.
  int updateQuestionStats(int questionIndex, int answerResult);
  int checkMission();  // when the game is over: records whether the mission was accomplished
  void endMission();

  void read();  // reads the player's record: at the start, and when somebody else plays
  void save();
  Value progressToArray() const { return progress_.toArray(); }
  SyncResult updateMissionsProgress(const Value& list);  // takes over what is better in the server's list
  void setForceProgress(const Value& list) { progress_.replace(list); }
  void reset() { progress_.clear(); }
  static MissionPtr makeMissionVO(const Value& row);  // `row`: of the table Mission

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
  Value theme_;  // the theme drawn for a mission that wasn't begun yet: {id, themeID, theme}
  std::shared_ptr<MissionSkipFlow> skipFlow_;
  // While the game is in the background, the mission being played counts one failure more: the player may
  // never come back.
  MissionProgressPtr countedAway_;
};

}  // namespace quorbel
