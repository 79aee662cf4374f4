#pragma once

#include "core/Notification.h"
#include "core/Params.h"
#include "device/Callback.h"
#include "server/PurchaseVO.h"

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

// The player has sent an advert away, and whoever had shown it has gone on.
struct AdvertClosedNote : Notification {
  static constexpr const char* NAME = "AdvertClosedNote";
  AdvertClosedNote() : Notification(NAME) {}
};

// The held bonuses were compared with the server's.
struct SyncBonusNote : Notification {
  static constexpr const char* NAME = "SyncBonusNote";
  SyncBonusNote() : Notification(NAME) {}
};

// The badge of the timed promotion: sets what it offers, shows it or hides it. When it is shown, the
// promotion may offer itself in a popup.
struct TimedPromoViewNote : Notification {
  static constexpr const char* NAME = "TimedPromoViewNote";
  static constexpr int ACTION_INIT = 0, ACTION_SHOW = 1, ACTION_HIDE = 2;
  static constexpr Param<PurchasePtr> PURCHASE_VO{"purchaseVO"};
  static constexpr Param<Callback<>> NEXT{"next"};  // comes when that popup has closed, or at once
  static constexpr Param<bool> FORCE{"force"};      // hides it at once
  static constexpr Param<bool> DISPOSE{"dispose"};  // it isn't needed again
  explicit TimedPromoViewNote(int action, Params params = {})
      : Notification(NAME), action(action), params(std::move(params)) {}
  int action;
  Params params;
};

// The store's answer to one purchase, whoever has started it. What was bought has taken effect already.
struct PurchaseStatusNote : Notification {
  static constexpr const char *NAME = "PurchaseStatusNote", *OK = "OK", *KO = "KO";
  // record: {vo, status, receipt, isRestored, purchaseInfo}, or {status, message, id} of a failure, whose id
  // may be missing.
  PurchaseStatusNote(Value record, PurchasePtr purchase, bool isNew)
      : Notification(NAME), record(std::move(record)), purchase(std::move(purchase)), isNew(isNew) {}
  bool succeeded() const { return record["status"].text() == OK; }
  // The store may speak of one that was asked for long before.
  bool isAbout(const PurchaseVO& asked) const {
    const std::string id = purchase ? purchase->id : record["id"].text();
    return id.empty() || id == asked.id;
  }
  Value record;
  PurchasePtr purchase;  // none after a failure
  bool isNew;            // false: the store has told it before
};

// The store has listed what can be restored.
struct PurchaseRestoreNote : Notification {
  static constexpr const char *NAME = "PurchaseRestoreNote", *OK = "OK", *KO = "KO";
  explicit PurchaseRestoreNote(std::string status) : Notification(NAME), status(std::move(status)) {}
  std::string status;
};

// An event of the store: `type` is one of InAppEvents.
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
