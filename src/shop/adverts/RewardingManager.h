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

// Adverts that earn something: how often each use may be offered, and the advert itself. One is under way at
// a time and pays once; who closes the offer says so by stop() and hears "false".
class RewardingManager : public EventDispatcher {
 public:
  static constexpr const char *COMPLETE = "complete", *ERROR = "error";
  static RewardingManager& instance();
  static void init() { instance().load(); }     // raises "complete", or "error": then nothing is ever offered
  void limits(const std::vector<Value>& rows);  // each {type: a group, time: hours, count}

  bool isRewardAvailable(int use);  // never where there are no adverts
  bool isQuestionRewardAvailable() { return isRewardAvailable(RewardEnum::TYPE_MORE_QUESTIONS); }
  bool isMissionSkipRewardAvailable() { return isRewardAvailable(RewardEnum::TYPE_SKIP_MISSION); }
  bool isSosTokenRewardAvailable() { return isRewardAvailable(RewardEnum::TYPE_SOS_JETON); }
  bool isShopItemRewardAvailable() { return isRewardAvailable(RewardEnum::TYPE_SHOP_ADS); }
  bool isDoubleWinRewarAvailable() { return isRewardAvailable(RewardEnum::TYPE_DOUBLE_WIN); }

  // The player asks for an advert; popups say that he waits, or that there is none. True: he has watched it,
  // and it has been counted.
  void earn(const std::string& place, int use, Callback<bool> callback);
  // The same without popups, and it waits for one as long as it takes.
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
