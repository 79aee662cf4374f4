#pragma once

#include "core/AbstractModel.h"
#include "device/Value.h"
#include "player/RemoteUserInfo.h"

namespace quorbel {

// Gives credits to friends in the social network, or asks them for some. First the network's own dialog asks
// the player to confirm, then the server is told, then a popup says how it went. Raises "complete" when that
// popup has closed.
class CreditMail : public AbstractModel {
 public:
  static constexpr int STATE_SEND = 0, STATE_REQUEST = 1;
  static constexpr const char* COMPLETE = "complete";
  void send(int state, const std::vector<PlayerRef>& friends);

 private:
  void onDialog(const Value& result);
  void tellServer(const Value& friends);
  void onReply(const Value& reply);
  void waitFor(const std::string& popup);
  void onClosed();

  int state_ = STATE_REQUEST;
  std::string popup_;  // the name of the last popup
};

}  // namespace quorbel
