#pragma once

#include "core/Notification.h"

namespace quorbel {

struct TutorialCompleteNote : Notification {
  static constexpr const char* NAME = "TutorialCompleteNote";
  TutorialCompleteNote() : Notification(NAME) {}
};

// The tutorial allows something else than before.
struct TutorialConditionsChangedNote : Notification {
  static constexpr const char* NAME = "TutorialConditionsChangedNote";
  TutorialConditionsChangedNote() : Notification(NAME) {}
};

}  // namespace quorbel
