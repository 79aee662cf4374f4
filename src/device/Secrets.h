#pragma once

#include <optional>
#include <string>

#include "device/Callback.h"

namespace quorbel {

// Encrypts what only this installation may read, with a random key kept in the system's key ring or, where
// there is none, in a file that only the user can read.
class Secrets {
 public:
  // Asks the key ring for the key when the game starts, and calls `ready` when the game can go on: once the
  // ring has answered, or after a few seconds of silence. While the ring asks the player for its password,
  // the game waits. A key that comes later is still used.
  static void prepare(Callback<> ready);
  static bool isAwaited();  // whether the key may still come; until then nothing sealed can be read
  // Calls `next` once the ring has answered; at once if nothing is awaited.
  static void whenAnswered(Callback<> next);

  static void giveUp();  // stops waiting for the ring, because the program ends

  static bool available();  // false while the key is in a locked ring: then call neither seal() nor open()
  static std::string seal(const std::string& plain);
  // Returns nothing if the text was changed, or sealed with another key.
  static std::optional<std::string> open(const std::string& sealed);
  static void useFixedKeyForTests(const std::string& key);
};

}  // namespace quorbel
