#pragma once

#include "core/AbstractModel.h"
#include "credits/gift/DailyGiftRecord.h"
#include "credits/gift/DailyRewardVO.h"

namespace quorbel {

class BaseButton;

// The gift of the day. The server knows whether a new day has begun, this device which gift is next for each
// of its players. It is given, and then shown, while the player is on the map. One look a start is enough,
// and one more whenever another day, or another player, may have come: CheckDailyRewardCommand does away with
// the manager after it.
class DailyRewardManager : public AbstractModel {
 public:
  static inline bool NEED_CHECK = false;  // since it became due nobody has looked to the end
  // Whether a game is being played: it may begin with an advert while the map still shows. Set at start-up.
  static inline std::function<bool()> isPlaying = [] { return false; };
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
  // Where the gift is that the player sees next.
  enum class Gift {
    NONE,     // the server hasn't told of any
    KEPT,     // was DUE when a new look began: the server says first whether there is a newer one by now
    DUE,      // comes as soon as the player is on the map and waits for nothing else
    ON_SHOW,  // on its way to him, then before him until he closes it
  };

  static bool isOnMap();  // the player, who isn't about to leave it for a game
  bool isAnswered() const;
  void onRequestComplete(const Value& reply, const std::string& user);
  void take(int answer, const std::string& user);
  void checkForPopup();
  void prepare();
  void onOtherLoaded();
  std::vector<PurchasePtr> gifts() const;  // of the day that has come
  void give(const std::vector<PurchasePtr>& gifts);
  void grant();
  void onPopupClosed();

  DailyGiftRecord record_;
  DailyRewardPtr reward_ = std::make_shared<DailyRewardVO>();
  Gift gift_ = Gift::NONE;
  int requests_ = 0, replies_ = 0;    // there is no gift only once all are answered: any may bring it
  bool isAsked_ = false;              // the map wants the gift, or to hear that there is none
  Callback<> callback_;               // which tells the map
  bool isDueAgain_ = false;           // another day or player may have come meanwhile: look again after this
  std::weak_ptr<BaseButton> wanted_;  // pressed while the gift was on its way: it acts after it
};

}  // namespace quorbel
