#pragma once

#include "core/Notification.h"

namespace quorbel {

struct TutorialCompleteNote : Notification {
  static constexpr const char* NAME = "TutorialCompleteNote";
  explicit TutorialCompleteNote(bool skip = false) : Notification(NAME), skip(skip) {}
  bool skip;  // the player didn't play it to its end
};

// The tutorial allows something else than before.
struct TutorialConditionsChangedNote : Notification {
  static constexpr const char* NAME = "TutorialConditionsChangedNote";
  TutorialConditionsChangedNote() : Notification(NAME) {}
};

}  // namespace quorbel
