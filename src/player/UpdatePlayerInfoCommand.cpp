#include "player/UpdatePlayerInfoCommand.h"

#include "core/SOEnum.h"
#include "core/SORepository.h"
#include "player/UserInfo.h"
#include "server/ApiEnum.h"
#include "server/Services.h"

namespace quorbel {

namespace {
constexpr const char *SENT = "sent", *NOTIFICATION = "enable_notification";
}

bool UpdatePlayerInfoCommand::wasSent() { return SORepository(SOEnum::USER_INFO_SENT).load()[SENT].truthy(); }

void UpdatePlayerInfoCommand::execute(std::any data) {
  const auto bag = data.has_value() ? std::any_cast<Bag>(data) : Bag();
  Value profile = UserInfo::instance()->toGameObject();
  if (bag.onlyNotifications) profile = Value::Map{{NOTIFICATION, profile[NOTIFICATION]}};
  const auto onReply = [self = sharedOf(this), bag](const Value& reply) {
    const bool arrived = !reply.has("error");
    if (arrived) UserInfo::instance()->fromGameObject(reply["data"]);
    bag.callback(arrived);
    if (!bag.onlyNotifications && !wasSent()) {
      SORepository(SOEnum::USER_INFO_SENT).save(Value::Map{{SENT, int(arrived)}});
    }
  };
  Services::getInstance().apiWithTokenRequest(ApiEnum::USER_UPDATE, profile, "PUT", {this, onReply});
}

}  // namespace quorbel
