#pragma once

#include <optional>
#include <string>

#include "device/Callback.h"

namespace quorbel {

// Encrypts what only this installation may read, with a random key kept in the system's key ring or, where
// there is none, in a file that only the user can read.
class Secrets {
 public:
  // At the start: asks the ring, if there is one. `ready` comes at once or soon, and while the player is
  // asked for the ring's password, once he has answered. A ring that is silent may still bring the key later.
  static void prepare(Callback<> ready);
  static bool isAwaited();  // the key hasn't come yet: what was sealed can't be read until then
  static void whenAnswered(Callback<> next);  // at once unless it is awaited

  static void giveUp();  // the program ends, whatever the ring is at

  static bool available();  // false while a locked key ring holds the key: then neither seal nor open
  static std::string seal(const std::string& plain);
  // Nothing when it was changed or is foreign.
  static std::optional<std::string> open(const std::string& sealed);
  static void useFixedKeyForTests(const std::string& key);
};

}  // namespace quorbel
