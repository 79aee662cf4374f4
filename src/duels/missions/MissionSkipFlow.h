#pragma once

#include "core/AbstractModel.h"
#include "duels/missions/BaseMission.h"

namespace quorbel {

// Lets the player pay for skipping a mission, with credits or by watching an advert. `paid` is called only
// when he has paid.
class MissionSkipFlow : public AbstractModel {
 public:
  static constexpr int BY_CREDITS = 0, BY_ADVERT = 1;
  void run(const std::shared_ptr<BaseMission>& mission, int type, Callback<> paid);
  void stop();  // an advert that is still loading won't pay for it any more

 private:
  void skipByCredits(int cost);
  void skipByAd();
  void finish();

  Callback<> paid_;
};

}  // namespace quorbel
