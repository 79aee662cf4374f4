#pragma once

#include "achievements/RemoteAchievementsManager.h"

namespace quorbel {

// The game service of iOS. The system itself asks the player in, once; it wants to hear how much of an
// achievement there is in all.
class RemoteAchievemenstIOSManager : public RemoteAchievementsManager {
 public:
  void init() override;
  bool reportAchievement(const std::string& id, int points, bool isIncremented) override;
  void loadAchievements() override;
  void reset() override { service().reset(); }

 private:
  bool isReady() const { return wasSignedIn_ && service().isSignedIn(); }

  bool wasSignedIn_ = false;  // in this run
};

}  // namespace quorbel
