#pragma once

#include "core/AbstractModel.h"
#include "device/Value.h"

namespace quorbel {

class MultiplayerManager;

// Leads the player from the news, a push message or a revenge to a duel: either he attacks, or he sees how an
// attack on him has ended. A push message waits until the player is on the title screen or the map and no
// advert is shown. The server's reply waits in the same way if the player has begun another game meanwhile.
class MultiplayerNavigationHelper : public AbstractModel {
 public:
  explicit MultiplayerNavigationHelper(MultiplayerManager& hub) : hub_(hub) {}

  // Follows a push message. Its data holds the duel's id as `defiId`, and the key `completed` to see the
  // result or `started` to attack. Returns 0 if the message has to wait or isn't valid, else 1.
  int notificationHandler(const Value& data);
  int checkNotification();  // follows the push message that waits; returns 0 if there is none

  // Both ask the server for the duel, and do nothing while it is still being asked for another one.
  // startAttackDefiByID() sends a MultiplayerAPIStatusNote when it knows whether the attack can begin.
  void startAttackDefiByID(int id);
  void sendRequestForDefiResult(int id);

 protected:
  void build() override;

 private:
  bool canNavigate() const;
  void onStartReply(const Value& reply);
  void attack(const Value& challenge, bool hasThemes);
  void onResult(const Value& reply);
  void showResult(const Value& result);

  // If the player is in a game, makes the duel wait like a push message and returns true. `news` is "started"
  // or "completed".
  bool waitsForGame(int duel, const char* news);

  void showLoading();
  void showFailure(const char* text);
  void removeNews(int duel, bool fromView);

  MultiplayerManager& hub_;
  Value waiting_;    // the push message that waits, or null
  Value result_;     // a result that waits, or null; it is kept because the server tells it only once
  int _defiID = -1;  // the duel that the server is being asked for; -1: none
  bool _appDeactivated = false;
};

}  // namespace quorbel
