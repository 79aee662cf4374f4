#include "player/GetPlayerInfoCommand.h"

#include "player/UserInfo.h"
#include "server/ApiEnum.h"
#include "server/Services.h"

namespace quorbel {

void GetPlayerInfoCommand::execute(std::any callback) {
  const auto done = callback.has_value() ? std::any_cast<Callback<bool>>(callback) : Callback<bool>();
  const auto onReply = [self = sharedOf(this), done](const Value& reply) {
    const bool arrived = !reply.has("error");
    if (arrived) UserInfo::instance()->fromGameObject(reply["data"]);
    done(arrived);
  };
  Services::getInstance().apiWithTokenRequest(ApiEnum::USER_GET_DATA, {}, "GET", {this, onReply});
}

}  // namespace quorbel
