#pragma once

#include <array>

#include "device/EventDispatcher.h"
#include "stage/AnimationClock.h"

namespace quorbel {

// Loads the game's data in five parts: first the content database, then three parts that are read from it one
// after the other; the avatars are loaded at the same time. Raises "complete" once, when everything is there,
// and "stuck" whenever a part has failed or nothing has arrived for a minute.
class ContentLoading : public EventDispatcher {
 public:
  static constexpr const char *COMPLETE = "complete", *STUCK = "stuck";

  void start();
  void retry();  // starts again the parts that were begun and aren't there yet

 private:
  enum Part { DATABASE, GAME_CONSTANTS, ADVERT_RULES, LEVELS, AVATARS, PARTS_COUNT };
  enum class State { Waiting, Loading, Done };

  void begin(Part part);
  void done(Part part);
  void stuck();
  void waitOn();  // allows another minute from now on

  std::array<State, PARTS_COUNT> states_{};
  std::shared_ptr<DelayedCall> patience_;
};

}  // namespace quorbel
