#pragma once

#include "core/Notification.h"

namespace quorbel {

// Both sides of a duel have their theme: indexes into the four that were offered.
struct SelectionThemesCompleteNote : Notification {
  static constexpr const char* NAME = "selectionThemeCompleteNote";
  SelectionThemesCompleteNote(int playerSelectedIndex, int opponentSelectedIndex)
      : Notification(NAME),
        playerSelectedIndex(playerSelectedIndex),
        opponentSelectedIndex(opponentSelectedIndex) {}
  int playerSelectedIndex, opponentSelectedIndex;
};

// An answer of a mission was counted.
struct MissionProgressUpdateNote : Notification {
  static constexpr const char* NAME = "MissionProgressUpdateNote";
  explicit MissionProgressUpdateNote(double progress) : Notification(NAME), progress(progress) {}
  double progress;  // 0 to 1
};

}  // namespace quorbel
