#pragma once

#include <string>
#include <vector>

#include "device/EventDispatcher.h"
#include "device/SystemService.h"

namespace quorbel {

// The game service of a phone, which keeps the player's achievements. It answers with events, between two
// frames; the event's data is a Report. On systems without this service nobody is signed in.
class GameService : public EventDispatcher, public SystemService<GameService> {
 public:
  static constexpr const char *SIGNED_IN = "signedIn", *SIGN_IN_FAILED = "signInFailed",
                              *SIGNED_OUT = "signedOut", *LOADED = "loaded", *LOAD_FAILED = "loadFailed",
                              *REPORTED = "reported", *REPORT_FAILED = "reportFailed";
  struct Item {
    std::string id;
    double points = 0;  // from 0 to 100
    bool isComplete = false;
  };
  struct Report {
    std::string id;           // the achievement that was reported
    std::vector<Item> items;  // after a failed load, perhaps those of an earlier one
    std::string text;         // what went wrong, after a failure
  };

  virtual bool isSupported() const { return false; }
  virtual bool isSignedIn() const { return false; }
  virtual void signIn() {}
  virtual void showBanners() {}  // the service itself announces each achievement
  virtual void load() {}
  virtual void unlock(const std::string& /*id*/) {}
  virtual void increment(const std::string& /*id*/, int /*points*/) {}  // adds the points
  virtual void report(const std::string& /*id*/, int /*points*/) {}     // sets the points
  virtual void reset() {}
};

}  // namespace quorbel
