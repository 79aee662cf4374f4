#pragma once

#include <string>
#include <vector>

#include "device/EventDispatcher.h"
#include "device/SystemService.h"

namespace quorbel {

// The achievements that a phone's own game service keeps for its player. The answers are events with a
// Report, between two frames. Where there is no such service nobody is signed in.
class GameService : public EventDispatcher, public SystemService<GameService> {
 public:
  static constexpr const char *SIGNED_IN = "signedIn", *SIGN_IN_FAILED = "signInFailed",
                              *SIGNED_OUT = "signedOut", *LOADED = "loaded", *LOAD_FAILED = "loadFailed",
                              *REPORTED = "reported", *REPORT_FAILED = "reportFailed";
  struct Item {
    std::string id;
    double points = 0;  // of 100
    bool isComplete = false;
  };
  struct Report {
    std::string id;           // of the achievement that was reported
    std::vector<Item> items;  // a failed load may bring what was remembered of an earlier one
    std::string text;         // of a failure
  };

  virtual bool isSupported() const { return false; }
  virtual bool isSignedIn() const { return false; }
  virtual void signIn() {}
  virtual void showBanners() {}  // its own word for each achievement
  virtual void load() {}
  virtual void unlock(const std::string& /*id*/) {}
  virtual void increment(const std::string& /*id*/, int /*points*/) {}  // by so many
  virtual void report(const std::string& /*id*/, int /*points*/) {}     // so many in all
  virtual void reset() {}
};

}  // namespace quorbel
