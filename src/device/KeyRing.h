#pragma once

#include <string>

#include "device/SystemService.h"

namespace quorbel {

// Where the system keeps the secrets of programs. It may answer late or never, or ask the player for its
// password first. Where there is none, Secrets has a file of its own.
class KeyRing : public SystemService<KeyRing> {
 public:
  virtual bool exists() const { return false; }
  // The key kept under that name, of so many bytes; a new one the first time. Nothing: the ring stays locked,
  // or doesn't answer. Called on another thread than the game's, alone.
  virtual std::string key(const std::string& /*name*/, std::size_t /*size*/) { return {}; }
  virtual bool isAsking() const { return false; }  // the player for a password, just now
  virtual void giveUp() {}                         // a call that still waits returns with nothing
};

}  // namespace quorbel
