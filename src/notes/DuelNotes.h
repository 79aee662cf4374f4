#pragma once

#include "core/Notification.h"
#include "server/PurchaseVO.h"

namespace quorbel {

// The player and the opponent of a duel have their themes. Both fields are indexes into the four themes that
// were offered.
struct SelectionThemesCompleteNote : Notification {
  static constexpr const char* NAME = "selectionThemeCompleteNote";
  SelectionThemesCompleteNote(int playerSelectedIndex, int opponentSelectedIndex)
      : Notification(NAME),
        playerSelectedIndex(playerSelectedIndex),
        opponentSelectedIndex(opponentSelectedIndex) {}
  int playerSelectedIndex, opponentSelectedIndex;
};

// The player has chosen another of the four offered themes, so the questions of that theme have to be read.
struct ChangeQuizzNote : Notification {
  static constexpr const char* NAME = "changeQuizz";
  explicit ChangeQuizzNote(int index) : Notification(NAME), index(index) {}
  int index;
};

// Tells how far the player has got with using a bonus before a duel.
struct ApplyDefiBonusStatusNote : Notification {
  static constexpr const char* NAME = "ApplyDefiBonusStatusNote";
  static constexpr int START = 0;              // the player has tapped the bonus
  static constexpr int ACTIVATE_COMPLETE = 2;  // the player has used a bonus that he had: `vo`
  static constexpr int BUY_COMPLETE = 9;       // the popup that sells the bonus has closed, bought or not
  explicit ApplyDefiBonusStatusNote(int status, PurchasePtr vo = nullptr)
      : Notification(NAME), status(status), vo(std::move(vo)) {}
  int status;
  PurchasePtr vo;
};

// An answer that the player gave in a mission was counted.
struct MissionProgressUpdateNote : Notification {
  static constexpr const char* NAME = "MissionProgressUpdateNote";
  explicit MissionProgressUpdateNote(double progress) : Notification(NAME), progress(progress) {}
  double progress;  // how much of the mission is done, from 0 to 1
};

}  // namespace quorbel
