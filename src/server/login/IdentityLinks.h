#pragma once

#include <functional>
#include <string>

#include "device/Value.h"

namespace quorbel {

// What the player's identity needs from the game model, the shop and others, which this folder may not
// include: they hand in these functions at start-up. None of them may create the game model, because the
// identity is read while that is being made.
struct IdentityLinks {
  // Player record, push service, shop. Empty: the server doesn't know him any more.
  std::function<void(const std::string& userID)> userIDChanged;
  std::function<void()> willBeNewUser;       // the next one has never been anybody before
  std::function<void()> willBeSomebodyElse;  // the next one belongs to another person
  std::function<void()> userLeaves;          // the last moment for requests with his token
  std::function<bool()> playerHasData;       // a profile was saved before
  std::function<void(const Value& login, bool save)> setPlayerInfo;
  std::function<void()> socialLogout;
  std::function<void()> savePlayer;  // save(true): the server's copy is fetched then
  std::function<void()> syncronizeProgress, syncronizePurchases;
  std::function<Value()> progress;    // as it stands on this device
  std::function<void()> readRecords;  // anew: PersonalRecords has put another person's there
  // `progress` and `purchases` of another account.
  std::function<void(const Value& userInfo)> takeProgression;

  static IdentityLinks& inst() {
    static IdentityLinks links;
    return links;
  }
};

}  // namespace quorbel
