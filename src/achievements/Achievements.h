#pragma once

#include "achievements/AchievementController.h"
#include "core/AbstractModel.h"
#include "core/SORepository.h"

namespace quorbel {

struct RemoteAchievementsUpdateNote;
struct ServiceFBNote;
struct TutorialCompleteNote;

// The player's badges: counts what he does, announces what he earns, keeps both on this device and in step
// with the phone's game service. The tutorial says from when on anything counts.
class Achievements : public AbstractModel {
 public:
  static Achievements& instance();
  static void forget();  // tests: as after a restart
  Achievements();

  void readAgain();  // the record on this device is another player's now
  void counting(const BadgeEvent& event);
  void checkAchOnloginComplete(bool inited);  // `inited`: through the social network

  double getProgress() const { return badges_.getProgress(); }  // 0 to 1: all there is
  std::vector<AchVOPtr> getOpened();  // to be shown from the end; new ones are seen by that

 protected:
  void build() override;

 private:
  using Ids = AchievementSet::Ids;
  void read();
  void check(const Ids& ids);
  void remember(const Ids& obtained);
  void show(const Ids& obtained, bool withNews);
  void announce(bool withNews);
  void onTutorialComplete(const TutorialCompleteNote& note);
  void onLogin(const ServiceFBNote& note);
  void onTutorialReady();
  void onServiceState(const RemoteAchievementsUpdateNote& note);
  void save();

  SORepository store_;
  AchievementSet badges_;
  AchievementController controller_{badges_};
  Ids achievementsToShow_;   // obtained, but not yet seen
  bool isLoggedIn_ = false;  // as was told last
};

}  // namespace quorbel
