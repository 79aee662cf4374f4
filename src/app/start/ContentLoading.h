#pragma once

#include <array>

#include "device/EventDispatcher.h"
#include "stage/AnimationClock.h"

namespace quorbel {

// Loads the game's data in five parts: the content database, then what is read from it one after the other,
// and the avatars beside them. Raises "complete" once, when all are there, and "stuck" whenever a part has
// failed or nothing has arrived for a minute.
class ContentLoading : public EventDispatcher {
 public:
  static constexpr const char *COMPLETE = "complete", *STUCK = "stuck";

  void start();
  void retry();  // begins anew what was begun and isn't there yet

 private:
  enum Part { DATABASE, GAME_CONSTANTS, ADVERT_RULES, LEVELS, AVATARS, PARTS_COUNT };
  enum class State { Waiting, Loading, Done };

  void begin(Part part);
  void done(Part part);
  void stuck();
  void waitOn();  // from now on, another minute

  std::array<State, PARTS_COUNT> states_{};
  std::shared_ptr<DelayedCall> patience_;
};

}  // namespace quorbel
