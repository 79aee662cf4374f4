#pragma once

#include "core/Notification.h"
#include "core/Params.h"
#include "device/Callback.h"
#include "server/PurchaseVO.h"

namespace quorbel {

// Controls the countdown of a question while the player buys something or the tutorial speaks. PAUSE holds it
// for two seconds at most, and only once for each question. STOP and PAUSE_FOR_TUTORIAL hold it until it is
// told to go on. CONTINUE_WITHOUT_HOLDING_TIMER takes the time since STOP off the countdown, CONTINUE
// doesn't.
struct PauseGameForTokensPurchaseNote : Notification {
  static constexpr const char* NAME = "pauseGameNotification";
  static constexpr int PAUSE = 0, STOP = 1, RESET = 2, CONTINUE = 3, CONTINUE_WITHOUT_HOLDING_TIMER = 4,
                       PAUSE_FOR_TUTORIAL = 5;
  explicit PauseGameForTokensPurchaseNote(int state) : Notification(NAME), state(state) {}
  int state;
};

// Turns `tokensCount` tokens of the running duel into three-coloured ones.
struct AddBoughtTokensNote : Notification {
  static constexpr const char* NAME = "addBoughtTokens";
  explicit AddBoughtTokensNote(int tokensCount = 0) : Notification(NAME), tokensCount(tokensCount) {}
  int tokensCount;
};

// The player has closed an advert. The part of the game that showed it has already gone on.
struct AdvertClosedNote : Notification {
  static constexpr const char* NAME = "AdvertClosedNote";
  AdvertClosedNote() : Notification(NAME) {}
};

// The player's bonuses were brought in line with the server's record.
struct SyncBonusNote : Notification {
  static constexpr const char* NAME = "SyncBonusNote";
  SyncBonusNote() : Notification(NAME) {}
};

// Controls the badge that offers the timed promotion: ACTION_INIT sets what it offers, ACTION_SHOW shows it
// and may open the promotion's popup as well, ACTION_HIDE hides it.
struct TimedPromoViewNote : Notification {
  static constexpr const char* NAME = "TimedPromoViewNote";
  static constexpr int ACTION_INIT = 0, ACTION_SHOW = 1, ACTION_HIDE = 2;
  static constexpr Param<PurchasePtr> PURCHASE_VO{"purchaseVO"};
  static constexpr Param<Callback<>> NEXT{"next"};  // called when the popup closes, at once if none opens
  static constexpr Param<bool> FORCE{"force"};      // whether the badge disappears without an animation
  static constexpr Param<bool> DISPOSE{"dispose"};  // whether the badge is destroyed as well
  explicit TimedPromoViewNote(int action, Params params = {})
      : Notification(NAME), action(action), params(std::move(params)) {}
  int action;
  Params params;
};

// The store's answer to any purchase. What was bought has taken effect by now.
struct PurchaseStatusNote : Notification {
  static constexpr const char *NAME = "PurchaseStatusNote", *OK = "OK", *KO = "KO";
  // `record` is {vo, status, receipt, isRestored, purchaseInfo} after a success, and {status, message, id}
  // after a failure, whose id may be missing.
  PurchaseStatusNote(Value record, PurchasePtr purchase, bool isNew)
      : Notification(NAME), record(std::move(record)), purchase(std::move(purchase)), isNew(isNew) {}
  bool succeeded() const { return record["status"].text() == OK; }
  // Whether this may be the answer to the purchase `asked`: the store may also speak of an earlier one.
  bool isAbout(const PurchaseVO& asked) const {
    const std::string id = purchase ? purchase->id : record["id"].text();
    return id.empty() || id == asked.id;
  }
  Value record;
  PurchasePtr purchase;  // null after a failure
  bool isNew;            // false when the store has reported this purchase before
};

// The store has answered the request to restore earlier purchases. The player has got back what it listed.
struct PurchaseRestoreNote : Notification {
  static constexpr const char *NAME = "PurchaseRestoreNote", *OK = "OK", *KO = "KO";
  explicit PurchaseRestoreNote(std::string status) : Notification(NAME), status(std::move(status)) {}
  std::string status;
};

// An event of the store. `eventType` is one of InAppEvents.
struct ShopNote : Notification {
  static constexpr const char* NAME = "ShopName";
  ShopNote(std::string type, Value data)
      : Notification(NAME), eventType(std::move(type)), content(std::move(data)) {}
  std::string eventType;
  Value content;
};

// What can be bought in the shop has changed.
struct UpdateShopListNote : Notification {
  static constexpr const char* NAME = "UpdateShopListNote";
  UpdateShopListNote() : Notification(NAME) {}
};

}  // namespace quorbel
