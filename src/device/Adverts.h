#pragma once

#include <string>

#include "device/Callback.h"
#include "device/SystemService.h"

namespace quorbel {

// Loads and shows full-screen adverts, one at a time. On systems without an advert service none can be
// loaded.
class Adverts : public SystemService<Adverts> {
 public:
  virtual bool isSupported() const { return false; }
  virtual bool needsNetwork() const { return true; }
  virtual void start(const std::string& /*application*/) {}  // `application`: the service's id for this game
  virtual bool isReady() const { return false; }             // whether an advert is loaded
  // `unit` is the service's id for a place in the game that shows adverts. `done` says whether an advert was
  // loaded; some services never call it.
  virtual void load(const std::string& /*unit*/, Callback<bool> /*done*/) {}
  // `closed` is called when the player has closed the advert.
  virtual void show(Callback<> closed) { closed(); }
};

}  // namespace quorbel
