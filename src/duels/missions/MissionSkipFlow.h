#pragma once

#include "core/AbstractModel.h"
#include "duels/missions/BaseMission.h"

namespace quorbel {

// Pays for skipping a mission. The callback comes once it is paid for, and only then.
class MissionSkipFlow : public AbstractModel {
 public:
  static constexpr int BY_CREDITS = 0, BY_ADVERT = 1;
  void run(const std::shared_ptr<BaseMission>& mission, int type, Callback<> paid);
  void stop();  // an advert that is still to come counts for nothing

 private:
  void skipByCredits(int cost);
  void skipByAd();
  void finish();

  Callback<> paid_;
};

}  // namespace quorbel
