#pragma once

#include "core/AbstractModel.h"
#include "stage/AnimationClock.h"

namespace quorbel {

class MapChampion;

// What follows when a level has opened: a special level is announced, the champion to play next opens by
// itself if that was asked for, then come the credits, a promotion and the daily gift. While a champion opens
// by itself the stage takes no touches; stop() and leaving the stage give them back.
class OpenChampionScreenFlow : public AbstractModel {
 public:
  enum State { MANUAL = -1, AUTO = 1, CHAMPION, CHAMPION_SHOWN, TIMED_PROMO, DAILY_REWARD, COMPLETE };

  void setArguments(MapChampion* mapChampion, const ClockPtr& clock);
  void openChampionSetup(bool openActual);
  void stop();  // nothing more follows, but the map goes on
  int state() const { return state_; }

 private:
  void end();
  void onIconsShown();
  void specialLevelCheckComplete();
  void completeAutoOpenChampion();
  void checkForDailyReward();
  void trace(const char* step) const;

  MapChampion* page_ = nullptr;  // which owns this
  ClockPtr clock_;
  State state_ = COMPLETE;
};

}  // namespace quorbel
