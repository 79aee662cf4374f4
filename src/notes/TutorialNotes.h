#pragma once

#include "core/Notification.h"

namespace quorbel {

struct TutorialCompleteNote : Notification {
  static constexpr const char* NAME = "TutorialCompleteNote";
  explicit TutorialCompleteNote(bool skip = false) : Notification(NAME), skip(skip) {}
  bool skip;  // true when the player didn't play the tutorial to its end
};

// What the tutorial allows the player to do has changed.
struct TutorialConditionsChangedNote : Notification {
  static constexpr const char* NAME = "TutorialConditionsChangedNote";
  TutorialConditionsChangedNote() : Notification(NAME) {}
};

// The tutorial's guide comes to the foot of the screen (true), or leaves it (false). Screens move what she
// would hide out of her way meanwhile.
struct GuideNote : Notification {
  static constexpr const char* NAME = "GuideNote";
  explicit GuideNote(bool comes) : Notification(NAME), comes(comes) {}
  bool comes;
};

}  // namespace quorbel
