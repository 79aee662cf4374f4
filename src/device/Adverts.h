#pragma once

#include <string>

#include "device/Callback.h"
#include "device/SystemService.h"

namespace quorbel {

// The system's full-screen adverts, one at a time. Where there are none nothing can be loaded.
class Adverts : public SystemService<Adverts> {
 public:
  virtual bool isSupported() const { return false; }
  virtual bool needsNetwork() const { return true; }
  virtual void start(const std::string& /*application*/) {}  // once; the name that the service knows
  virtual bool isReady() const { return false; }             // one is loaded
  virtual void load(const std::string& /*unit*/, Callback<bool> /*done*/) {}  // may never answer
  virtual void show(Callback<> closed) { closed(); }                          // the player has sent it away
};

}  // namespace quorbel
