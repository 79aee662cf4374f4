#pragma once

#include <string_view>

namespace quorbel {

// Error codes in replies and callbacks.
struct ErrorMessagesEnum {
  static constexpr const char *ERROR_OCCURED = "ERROR_OCCURED", *WRONG_CONNECTION = "WRONG_CONNECTION",
                              *FRIEND_LIST_IS_EMPTY = "FRIEND_LIST_IS_EMPTY",
                              *MSG_BOX_IS_EMTY = "MSG_BOX_IS_EMTY",
                              *SCORE_LIST_IS_EMPTY = "SCORE_LIST_IS_EMPTY",
                              *PURCHASE_ERROR = "PURCHASE_ERROR", *PURCHASE_CANCELED = "PURCHASE_CANCELED",
                              *PURCHASES_RESTORE = "PURCHASES_RESTORE", *TIMEOUT = "Request timeout error",
                              *WRONG_TOKEN = "Invalid access token", *WRONG_FB = "WRONG_FB",
                              *WRONG_FB_PERMISIONS = "WRONG_FB_PERMISIONS",
                              *WRONG_FB_LEADERBOARD = "WRONG_FB_LEADERBOARD",
                              *WRONG_FB_MESSAGE_BOX = "WRONG_FB_MESSAGE_BOX",
                              *WRONG_FB_ASK_ENRGY = "WRONG_FB_ASK_ENRGY",
                              *WRONG_FB_INVITE_FRIEND = "WRONG_FB_INVITE_FRIEND",
                              *WRONG_FB_GIFT_BOX = "WRONG_FB_GIFT_BOX",
                              *WRONG_FB_STAFFING = "WRONG_FB_STAFFING";

  static bool isWrongFBmsg(std::string_view code) {
    for (const std::string_view wrong :
         {WRONG_FB, WRONG_FB_PERMISIONS, WRONG_FB_LEADERBOARD, WRONG_FB_MESSAGE_BOX, WRONG_FB_ASK_ENRGY,
          WRONG_FB_INVITE_FRIEND, WRONG_FB_GIFT_BOX, WRONG_FB_STAFFING}) {
      if (code == wrong) return true;
    }
    return false;
  }
};

}  // namespace quorbel
