#pragma once

#include <string>
#include <utility>

namespace quorbel {

// Paths of the server's interface, relative to its base address.
struct ApiEnum {
  static constexpr const char *UPDATES_UPGRADE = "updates/{0}/upgrade",
                              *CHANGE_LOG_GET_LAST = "changelog/getlast",
                              *USER_GET_FREE_USER_ID = "user/getfreeuserid", *USER_FBLOGIN = "user/fblogin",
                              *USER_SELECT_PROGRESS = "user/selectProgress", *USER_GET_DATA = "user",
                              *USER_UPDATE = "user/update", *USER_PREOGRESS = "user/progress",
                              *EVENTS = "events", *EVENTS_VIEWED = "events/{0}/viewed",
                              *CREDITS_CONFIRM_MULTIPLE = "credits/confirmMultiple",
                              *DAILY_REWARD = "user/statusDailyReward", *SHOP_GOODS = "shop/goods",
                              *SHOP_BUY = "shop/buy", *SHOP_UPDATE_PURCHASES = "shop/updatePurchases",
                              *USER_SPEND = "user/spend", *GET_CROSS_PROMO_INFO = "crosspromo",
                              *GIFT_CREATE = "gift/create",
                              *CREDITS_CREATE_MULTIPLE = "credits/createMultiple",
                              *USER_GET_FRIENDS = "user/getFriends", *USER_ADD_FRIEND = "user/addFriend",
                              *USER_REMOVE_FRIEND = "user/removeFriend",
                              *MULTIPLAYER_START = "multiplayer/challenge/start",
                              *MULTIPLAYER_CREATE = "multiplayer/challenge/defense",
                              *MULTIPLAYER_COMPLETE = "multiplayer/challenge/complete",
                              *MULTIPLAYER_RESULT = "multiplayer/challenge/result",
                              *MULTIPLAYER_REJECT = "multiplayer/challenge/reject",
                              *MULTIPLAYER_RANKING = "multiplayer/ranking";

  // Of the social network's interface
  static constexpr const char *GRAPH_API_VERSION = "v2.8",
                              *GRAPH_API_USER_PICTURE = "v2.8/{0}/picture?type={1}";
  // Of the pixel that counts the game's starts
  static constexpr const char* MEDIAMETRIE = "mediametrie/QUORBEL/{0}";

  // Puts `first` in the place of {0}, and `second` in that of {1}.
  static std::string with(std::string path, const std::string& first, const std::string& second = "") {
    for (const auto& [mark, argument] : {std::pair{"{1}", second}, std::pair{"{0}", first}})
      if (const auto place = path.find(mark); place != std::string::npos) path.replace(place, 3, argument);
    return path;
  }
};

}  // namespace quorbel
