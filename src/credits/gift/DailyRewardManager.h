#pragma once

#include "core/AbstractModel.h"
#include "credits/gift/DailyGiftRecord.h"
#include "credits/gift/DailyRewardVO.h"

namespace quorbel {

class BaseButton;

// Gives the player the gift of the day and shows it to him, when he is on the map. The server knows whether a
// new day has begun; this device knows which gift is next for each of its players. The manager looks for a
// gift once after each start, and again whenever another day or another player may have come.
// CheckDailyRewardCommand deletes it after each look.
class DailyRewardManager : public AbstractModel {
 public:
  static inline bool NEED_CHECK = false;  // whether a look for a gift is due, or hasn't ended yet
  // Whether a game is being played: it may begin with an advert while the map still shows. Set at start-up.
  static inline std::function<bool()> isPlaying = [] { return false; };
  static DailyRewardManager& inst();
  static void clean();
  // Looks for a gift again. It is called when another day or another player may have come: when the game
  // comes back to the front, where phones keep it for days, or when somebody has logged in.
  static void lookAgain();

  void sendRequest();
  // `callback` is called when the player has seen the gift, or if there is none.
  void checkForShowPopup(Callback<> callback);
  bool canShowPopup() const { return isAsked_ && isAnswered(); }

 protected:
  void build() override;

 private:
  // What has become of the next gift.
  enum class Gift {
    NONE,     // the server hasn't told of any
    KEPT,     // it is left from an earlier look: the server is asked first whether there is a newer one
    DUE,      // it is shown as soon as the player is on the map and waits for nothing else
    ON_SHOW,  // it is being shown, until the player closes it
  };

  static bool isOnMap();  // whether the player is on the map, and not about to leave it for a game
  bool isAnswered() const;
  void onRequestComplete(const Value& reply, const std::string& user);
  void take(int answer, const std::string& user);
  void checkForPopup();
  void prepare();
  void onOtherLoaded();
  std::vector<PurchasePtr> gifts() const;  // those of the present day
  void give(const std::vector<PurchasePtr>& gifts);
  void grant();
  void onPopupClosed();

  DailyGiftRecord record_;
  DailyRewardPtr reward_ = std::make_shared<DailyRewardVO>();
  Gift gift_ = Gift::NONE;
  int requests_ = 0, replies_ = 0;    // any reply may bring a gift, so all are awaited
  bool isAsked_ = false;              // whether the map waits for the gift, or to hear that there is none
  Callback<> callback_;               // tells the map
  bool isDueAgain_ = false;           // whether another look has to follow, see lookAgain()
  std::weak_ptr<BaseButton> wanted_;  // a button that was pressed too early: it is clicked after the gift
};

}  // namespace quorbel
