#pragma once

#include <string>

#include "device/SystemService.h"

namespace quorbel {

// The system's key ring, which keeps the secrets of programs. It may ask the player for its password, and
// answer late or never. On systems without a key ring, Secrets keeps its key in a file.
class KeyRing : public SystemService<KeyRing> {
 public:
  virtual bool exists() const { return false; }
  // Returns the key of that name, and makes one with `size` bytes the first time. Returns "" if the key ring
  // stays locked or doesn't answer. Only this function is called on a thread other than the game's.
  virtual std::string key(const std::string& /*name*/, std::size_t /*size*/) { return {}; }
  virtual bool isAsking() const { return false; }  // whether the player is being asked for the password
  virtual void giveUp() {}                         // ends a call of key() that still waits: it returns ""
};

}  // namespace quorbel
