#pragma once

#include "core/Notification.h"
#include "server/PurchaseVO.h"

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

// The player has taken another of the four themes: its questions are asked for.
struct ChangeQuizzNote : Notification {
  static constexpr const char* NAME = "changeQuizz";
  explicit ChangeQuizzNote(int index) : Notification(NAME), index(index) {}
  int index;
};

// How far the use of a duel bonus is, before a duel.
struct ApplyDefiBonusStatusNote : Notification {
  static constexpr const char* NAME = "ApplyDefiBonusStatusNote";
  static constexpr int START = 0;              // its icon was tapped
  static constexpr int ACTIVATE_COMPLETE = 2;  // a held one was spent: `vo` takes effect now
  static constexpr int BUY_COMPLETE = 9;       // the offer to buy one has closed, whatever came of it
  explicit ApplyDefiBonusStatusNote(int status, PurchasePtr vo = nullptr)
      : Notification(NAME), status(status), vo(std::move(vo)) {}
  int status;
  PurchasePtr vo;
};

// An answer of a mission was counted.
struct MissionProgressUpdateNote : Notification {
  static constexpr const char* NAME = "MissionProgressUpdateNote";
  explicit MissionProgressUpdateNote(double progress) : Notification(NAME), progress(progress) {}
  double progress;  // 0 to 1
};

}  // namespace quorbel
