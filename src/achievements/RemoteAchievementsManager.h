#pragma once

#include "core/AbstractModel.h"
#include "core/SORepository.h"
#include "device/GameService.h"

namespace quorbel {

// Keeps the badges in step with the phone's game service. What the service holds comes as a
// RemoteAchievementsUpdateNote. This one is for systems without any: everybody is welcome, nothing is told.
class RemoteAchievementsManager : public AbstractModel {
 public:
  static constexpr int CANCELLED = 0, COMPLETE = 1, SIGNED_OUT = 2;
  static constexpr int ALLOWANCE = 10;  // after a refusal so many requests don't bother the player

  static RemoteAchievementsManager& getInstance();  // the one of this system
  static void forget();                             // tests: as after a restart
  RemoteAchievementsManager();

  virtual void init() {}
  virtual void signIn(Callback<int> callback);  // answered exactly once
  // One target of a badge. isIncremented: `points` of 100 were added, else it is complete; iOS takes the
  // points in all. Answers whether the report went out.
  virtual bool reportAchievement(const std::string& /*id*/, int /*points*/, bool /*isIncremented*/) {
    return false;
  }
  virtual void loadAchievements() {}
  virtual void reset() {}

 protected:
  using Report = GameService::Report;
  static GameService& service() { return GameService::inst(); }
  void hear(const char* event, Callback<const Report&> handler);
  void runSignInCallback(int status);
  void tell(const Report& report);  // what the service holds
  static void log(const std::string& what, const std::string& text);

  Callback<int> signInCallback_;
  int countSigninSkeep_ = 0;  // requests still to be answered without the service
  bool isSigningIn_ = false;

 private:
  SORepository store_;
};

}  // namespace quorbel
