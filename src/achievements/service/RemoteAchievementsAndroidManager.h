#pragma once

#include "achievements/RemoteAchievementsManager.h"

namespace quorbel {

// Connects the badges with the game service of Android. The service asks the player to sign in; if he
// refuses, he isn't asked again for a while. The service is told what was added to the progress of a step.
class RemoteAchievementsAndroidManager : public RemoteAchievementsManager {
 public:
  void signIn(Callback<int> callback) override;
  bool reportAchievement(const std::string& id, int points, bool isIncremented) override;
  void loadAchievements() override;  // does nothing if the last load was only seconds ago

 protected:
  void build() override;

 private:
  void onLoadFailed(const Report& report);
  void onReportFailed(const Report& report);

  std::int64_t lastLoad_ = 0;  // when the last load began, by Clock::uptime()
  bool isLoading_ = false;
};

}  // namespace quorbel
