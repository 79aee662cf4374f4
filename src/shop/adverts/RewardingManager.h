#pragma once

#include <map>
#include <string>
#include <vector>

#include "core/DelayCall.h"
#include "core/SOEnum.h"
#include "core/SORepository.h"
#include "shop/adverts/AdManager.h"
#include "shop/adverts/RewardEnum.h"
#include "shop/adverts/RewardingVO.h"

namespace quorbel {

// Lets the player earn something by watching an advert, as often as the limits allow. `use` says what he
// earns: one of the types of RewardEnum. Only one advert is under way at a time, and it is rewarded once.
// Whoever closes the offer calls stop(), which answers the waiting callback with false.
class RewardingManager : public EventDispatcher {
 public:
  static constexpr const char *COMPLETE = "complete", *ERROR = "error";
  static RewardingManager& instance();
  // Reads the limits and raises "complete". If that fails it raises "error", and no advert is ever offered.
  static void init() { instance().load(); }
  void limits(const std::vector<Value>& rows);  // each {type: a group, time: hours, count}

  bool isRewardAvailable(int use);  // always false on a system without adverts
  bool isQuestionRewardAvailable() { return isRewardAvailable(RewardEnum::TYPE_MORE_QUESTIONS); }
  bool isMissionSkipRewardAvailable() { return isRewardAvailable(RewardEnum::TYPE_SKIP_MISSION); }
  bool isSosTokenRewardAvailable() { return isRewardAvailable(RewardEnum::TYPE_SOS_JETON); }
  bool isShopItemRewardAvailable() { return isRewardAvailable(RewardEnum::TYPE_SHOP_ADS); }
  bool isDoubleWinRewarAvailable() { return isRewardAvailable(RewardEnum::TYPE_DOUBLE_WIN); }

  // Shows an advert that the player has asked for. Popups tell him that it is loading, or that there is none.
  // The callback hears true when he has watched it.
  void earn(const std::string& place, int use, Callback<bool> callback);
  // The same without popups, and it waits for an advert as long as it takes.
  void showAd(const std::string& place, int use, Callback<bool> callback);
  void stop();

 protected:
  void build() override;

 private:
  void load();
  void expect(const std::string& place, int use, Callback<bool> callback);
  void attempt();
  void onWatched();
  void answer(bool watched);

  SORepository store_{SOEnum::REWARD_SO_NAME};
  std::map<int, RewardingVO> uses_;
  std::shared_ptr<DelayCall> retry_;
  std::string place_;
  int use_ = -1;  // -1: nobody waits
  Callback<bool> callback_;
};

}  // namespace quorbel
