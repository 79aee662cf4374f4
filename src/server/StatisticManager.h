#pragma once

#include <string>

#include "core/AbstractModel.h"
#include "device/Value.h"
#include "server/ShopStatistics.h"

namespace quorbel {

// Tells the audience measurement which pages the player sees. It expects no answers, and builds without a
// host for this send nothing.
class StatisticManager : public AbstractModel {
 public:
  static constexpr const char *TYPE_ACTION = "A", *TYPE_EXIT_PAGE = "E", *TYPE_DOWNLOAD = "D",
                              *TYPE_NAVIGATION = "N";
  static constexpr bool isSecure = false;

  static StatisticManager& instance();  // the first call also counts this start of the game

  void init(std::string subdomain, std::string siteId, std::string deviceId, bool isDebug = false);
  void sendTag(const std::string& page, const std::string& totalPrice = "",
               const std::string& orderNumber = "");
  void sendShopStag(const std::string& method, int bonusGroup, const PurchasePtr& purchase = nullptr,
                    const std::string& orderNumber = "") {
    ShopStatistics::sendFor(method, bonusGroup, purchase, orderNumber);
  }
  void sendClick(const std::string& click, const std::string& type = TYPE_ACTION);

  int profileStatus = 0;             // 0 no profile, 1 with the social network, 2 on this device only
  int challengedChampionsCount = 0;  // champions beaten so far

 protected:
  void build() override;

 private:
  void send(const std::string& name, Value::Map fields) const;

  std::string subdomain_, siteId_, deviceId_;
  bool isDebug_ = false;
};

}  // namespace quorbel
