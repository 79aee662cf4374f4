#pragma once

#include "achievements/RemoteAchievementsManager.h"

namespace quorbel {

// The game service of Android. It asks the player to sign in, so a refusal is respected for a while; it wants
// to hear what was added to an achievement, 100 points being all of it.
class RemoteAchievementsAndroidManager : public RemoteAchievementsManager {
 public:
  void signIn(Callback<int> callback) override;
  bool reportAchievement(const std::string& id, int points, bool isIncremented) override;
  void loadAchievements() override;  // not too often

 protected:
  void build() override;

 private:
  void onLoadFailed(const Report& report);
  void onReportFailed(const Report& report);

  std::int64_t lastLoad_ = 0;  // on the clock of this run
  bool isLoading_ = false;
};

}  // namespace quorbel
