#pragma once

#include "core/AbstractModel.h"
#include "device/Value.h"

namespace quorbel {

class MultiplayerManager;

// Leads the player into a duel from the news, a push message or a revenge: to the attack on a challenge, or
// to the result of somebody's attack on him. A push message waits until he is on the title or on the map,
// with no advert over it; so does an answer of the server that comes when he already plays something else.
class MultiplayerNavigationHelper : public AbstractModel {
 public:
  explicit MultiplayerNavigationHelper(MultiplayerManager& hub) : hub_(hub) {}

  // {`defiId`, and the key `completed` or `started`}; 1 when it led somewhere.
  int notificationHandler(const Value& data);
  int checkNotification();  // the same with the push message that waits, if any

  // Both do nothing while another duel is on its way. The first tells what came of it with
  // MultiplayerAPIStatusNote.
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

  bool waitsForGame(int duel, const char* news);  // "started" or "completed"

  void showLoading();
  void showFailure(const char* text);
  void removeNews(int duel, bool fromView);

  MultiplayerManager& hub_;
  Value waiting_;    // null: none
  Value result_;     // the server tells it only once; null: it was shown
  int _defiID = -1;  // the duel that the player is being led into
  bool _appDeactivated = false;
};

}  // namespace quorbel
