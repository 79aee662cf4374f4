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
  std::function<void(const std::string& userID)> userIDChanged = [](const std::string&) {};
  std::function<void()> userLeaves = [] {};  // the last moment for requests with his token
  // Nobody follows the user whom the server has known here: what it has counted for him, it won't tell again.
  std::function<void()> userIsLost = [] {};
  std::function<bool()> playerHasData = [] { return false; };                  // a profile was saved before
  std::function<void(const Value& login)> updatePlayer = [](const Value&) {};  // with his social profile
  std::function<void()> savePlayer = [] {};  // with that profile, and the server's copy is fetched then
  std::function<void()> socialLogout = [] {};
  std::function<void()> syncronizeProgress = [] {}, syncronizePurchases = [] {};

  // What the server may not know yet of whose Place it is: his `progress`, and the `credits` that come on
  // top.
  std::function<Value(const std::string& place)> kept = [](const std::string&) { return Value(); };
  std::function<void()> readRecords = [] {};  // anew: those of another Place count
  // What was paid for in a Place that was given up is the player's, too; what was won there, if he hasn't
  // chosen.
  std::function<void(const std::string& place)> joinPurchases = [](const std::string&) {};
  std::function<void(const Value& progress)> joinProgress = [](const Value&) {};
  // `progress` and `purchases` of another account.
  std::function<void(const Value& userInfo)> takeProgression = [](const Value&) {};

  static IdentityLinks& inst() {
    static IdentityLinks links;
    return links;
  }
};

}  // namespace quorbel
