#pragma once

#include <memory>
#include <string>

#include "device/Callback.h"

namespace quorbel {

// The system's full-screen adverts, one at a time. Where there are none nothing can be loaded.
class Adverts {
 public:
  static Adverts& inst();
  static void use(std::unique_ptr<Adverts> adverts);  // at start-up, of this system or of a test
  virtual ~Adverts() = default;

  virtual bool isSupported() const { return false; }
  virtual bool needsNetwork() const { return true; }
  virtual void start(const std::string& /*application*/) {}  // once; the name that the service knows
  virtual bool isReady() const { return false; }             // one is loaded
  virtual void load(const std::string& /*unit*/, Callback<bool> /*done*/) {}  // may never answer
  virtual void show(Callback<> closed) { closed(); }                          // the player has sent it away
};

}  // namespace quorbel
