#pragma once

#include <string>

#include "core/SOEnum.h"
#include "core/SORepository.h"
#include "shop/AppBonuses.h"
#include "shop/reports/BonusReportQueue.h"

namespace quorbel {

// The server counts what was bought for one of its users. When the player becomes another one, nothing that
// he holds is lost, and nothing counts twice:
//
// - A user whom the server has lost leaves everything to this device, where it goes on counting as gifts do,
//   whatever the next one buys or spends. (It refuses his token, or has lost its data, or his identity is
//   damaged here.) So does the one who took his place when he is left in turn: nobody could come back as him.
// - A user whom the player leaves for another account, or by a reset, keeps what he held. Only what the
//   server hasn't acknowledged comes along.
// - When somebody else logs in, all that was paid for stays, too, whatever it counts as by now: its owner
//   finds it when he is back, and then it is reported.
// - When the player comes back to a user, that one's reports go on where they stopped, and what he had left
//   to the device counts with him again: of that, what is gone by now is reported as spent.
//
// Purchases that wait are reported by the next user too, and as spent at once: the player holds them already.
class FormerUsers {
 public:
  FormerUsers(AppBonuses& bonuses, BonusReportQueue& reports);

  static void replace();               // a new user comes, in the place of the one that the server has lost
  static void giveWay();               // the next one is another person
  void lose();                         // nobody knows who the player is; the next user may be the same
  bool become(const std::string& id);  // true: what is held has moved
  void leave();                        // the player begins anew
  void finish();                       // before anything is read: a change that the last run was torn out of
  bool hasLost() const { return hasLost_; }  // ever a user of this player's

 private:
  enum class Takes { NOTHING, UNACKNOWLEDGED, ALL };  // the next user, of what is held
  struct Handover;
  enum State { KNOWN, LOST, REPLACED, GIVES_WAY };  // the user whose things are counted
  void change(const std::string& to, Takes takes, State next = KNOWN);
  void handOver(int type, Handover& things);  // a bonus that the server counts
  void handOverOthers(Handover& things);
  void takeEffect();

  SORepository store_{SOEnum::PURCHASES_SO_NAME};
  AppBonuses& bonuses_;
  BonusReportQueue& reports_;
  bool hasLost_ = false;
};

}  // namespace quorbel
