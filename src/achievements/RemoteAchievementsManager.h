#pragma once

#include "core/AbstractModel.h"
#include "core/SORepository.h"
#include "device/GameService.h"

namespace quorbel {

// Connects the badges with the phone's game service. What the service has stored comes as a
// RemoteAchievementsUpdateNote. Android and iOS have subclasses. This class itself serves systems without a
// game service: signing in always succeeds, and nothing is reported.
class RemoteAchievementsManager : public AbstractModel {
 public:
  static constexpr int CANCELLED = 0, COMPLETE = 1, SIGNED_OUT = 2;
  static constexpr int ALLOWANCE = 10;  // so many sign-ins after a refusal don't ask the player

  static RemoteAchievementsManager& getInstance();  // an object of the class for this system
  static void forget();  // for tests: the next use begins as after a restart of the game
  RemoteAchievementsManager();

  virtual void init() {}
  virtual void signIn(Callback<int> callback);  // the callback gets one of the results above, once
  // Reports progress in one step of a badge and returns whether the report was sent. A full step has 100
  // points. On Android `points` are added to the step or, without isIncremented, the step is complete. On iOS
  // `points` are what the step has in all.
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
  void tell(const Report& report);  // sends the RemoteAchievementsUpdateNote
  static void log(const std::string& what, const std::string& text);

  Callback<int> signInCallback_;
  int countSigninSkeep_ = 0;  // how many more sign-ins don't ask the player
  bool isSigningIn_ = false;

 private:
  SORepository store_;
};

}  // namespace quorbel
