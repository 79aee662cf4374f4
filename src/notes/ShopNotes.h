#pragma once

#include "core/Notification.h"
#include "core/Params.h"

namespace quorbel {

// What the countdown of a question does while a bonus is bought or the tutorial speaks.
struct PauseGameForTokensPurchaseNote : Notification {
  static constexpr const char* NAME = "pauseGameNotification";
  static constexpr int PAUSE = 0, STOP = 1, RESET = 2, CONTINUE = 3, CONTINUE_WITHOUT_HOLDING_TIMER = 4,
                       PAUSE_FOR_TUTORIAL = 5;
  explicit PauseGameForTokensPurchaseNote(int state) : Notification(NAME), state(state) {}
  int state;
};

// So many tokens of the running duel become three-coloured.
struct AddBoughtTokensNote : Notification {
  static constexpr const char* NAME = "addBoughtTokens";
  explicit AddBoughtTokensNote(int tokensCount = 0) : Notification(NAME), tokensCount(tokensCount) {}
  int tokensCount;
};

// The held bonuses were compared with the server's.
struct SyncBonusNote : Notification {
  static constexpr const char* NAME = "SyncBonusNote";
  SyncBonusNote() : Notification(NAME) {}
};

// The badge of the timed promotion: its data, or how to hide it ("force", "dispose").
struct TimedPromoViewNote : Notification {
  static constexpr const char* NAME = "TimedPromoViewNote";
  static constexpr int ACTION_INIT = 0, ACTION_SHOW = 1, ACTION_HIDE = 2;
  explicit TimedPromoViewNote(int action, Params params = {})
      : Notification(NAME), action(action), params(std::move(params)) {}
  int action;
  Params params;
};

}  // namespace quorbel
