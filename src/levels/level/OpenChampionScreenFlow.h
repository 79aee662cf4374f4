#pragma once

#include "core/AbstractModel.h"
#include "stage/AnimationClock.h"

namespace quorbel {

class MapChampion;

// Runs what follows when a level has opened: a popup announces a special level, the champion to play next is
// selected if that was asked for, then come the credits, a promotion and the daily gift. While the champion
// is being selected the stage takes no touches.
class OpenChampionScreenFlow : public AbstractModel {
 public:
  enum State { MANUAL = -1, AUTO = 1, CHAMPION, CHAMPION_SHOWN, TIMED_PROMO, DAILY_REWARD, COMPLETE };

  void setArguments(MapChampion* mapChampion, const ClockPtr& clock);
  void openChampionSetup(bool openActual);
  void stop();  // cancels what is still to come, but the credits appear
  int state() const { return state_; }

 private:
  void end();
  void onIconsShown();
  void specialLevelCheckComplete();
  void completeAutoOpenChampion();
  void checkForDailyReward();
  void trace(const char* step) const;

  MapChampion* page_ = nullptr;  // the page that owns this object
  ClockPtr clock_;
  State state_ = COMPLETE;
};

}  // namespace quorbel
