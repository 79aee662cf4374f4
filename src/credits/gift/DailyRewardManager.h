#pragma once

#include "core/AbstractModel.h"
#include "core/SOEnum.h"
#include "core/SORepository.h"
#include "credits/gift/DailyRewardVO.h"

namespace quorbel {

class BaseButton;
struct ShowScreenNote;

// The gift of the day. The server knows whether a new day has begun, this device which gift is next for each
// of its players. It is given, and then shown, while the player is on the map. One look a start is enough,
// and one more whenever another day, or another player, may have come: CheckDailyRewardCommand does away with
// the manager after it.
class DailyRewardManager : public AbstractModel {
 public:
  static inline bool NEED_CHECK = false;  // since it became due nobody has looked to the end
  static DailyRewardManager& inst();
  static void clean();
  // The game comes back to the front, where phones keep it for days, or somebody has logged in.
  static void lookAgain();

  void sendRequest();
  void checkForShowPopup(Callback<> callback);  // called once the gift has been seen, or there is none
  bool canShowPopup() const { return isAsked_ && isAnswered(); }

 protected:
  void build() override;

 private:
  bool isAnswered() const;
  void onRequestComplete(const Value& reply, const std::string& user);
  void take(int answer, const std::string& user);
  void onScreen(const ShowScreenNote& note);
  void checkForPopup();
  void prepare();
  void onOtherLoaded();
  std::vector<PurchasePtr> gifts() const;  // of the day that has come
  void give(const std::vector<PurchasePtr>& gifts);
  void grant();
  void onPopupClosed();

  SORepository store_{SOEnum::DAILYRE_WARD_SO_NAME};
  DailyRewardPtr reward_ = std::make_shared<DailyRewardVO>();
  Callback<> callback_;
  int requests_ = 0, replies_ = 0;
  std::int64_t number_ = 0;  // of the last day that the server has told of
  bool isKept_ = false;      // the gift has waited since an earlier look
  bool isDueAgain_ = false;  // as soon as the player has seen this one
  bool isAsked_ = false;
  bool isAway_ = false;               // the player has left the map since he asked
  std::weak_ptr<BaseButton> wanted_;  // pressed while the gift was on its way: it acts after it
};

}  // namespace quorbel
