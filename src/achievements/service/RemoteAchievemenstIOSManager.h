#pragma once

#include "achievements/RemoteAchievementsManager.h"

namespace quorbel {

// Connects the badges with the game service of iOS. The system itself asks the player to sign in, once. It is
// told the whole progress of a step each time.
class RemoteAchievemenstIOSManager : public RemoteAchievementsManager {
 public:
  void init() override;
  bool reportAchievement(const std::string& id, int points, bool isIncremented) override;
  void loadAchievements() override;
  void reset() override { service().reset(); }

 private:
  bool isReady() const { return wasSignedIn_ && service().isSignedIn(); }

  bool wasSignedIn_ = false;  // at any time since the game was started
};

}  // namespace quorbel
