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

// The guide comes to the foot of the screen, or leaves it. What she would half hide makes room meanwhile.
struct GuideNote : Notification {
  static constexpr const char* NAME = "GuideNote";
  explicit GuideNote(bool comes) : Notification(NAME), comes(comes) {}
  bool comes;
};

}  // namespace quorbel
