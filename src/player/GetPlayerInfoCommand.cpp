#include "player/GetPlayerInfoCommand.h"

#include "player/UpdatePlayerInfoCommand.h"
#include "player/UserInfo.h"
#include "server/ApiEnum.h"
#include "server/Services.h"

namespace quorbel {

void GetPlayerInfoCommand::execute(std::any callback) {
  const auto done = callback.has_value() ? std::any_cast<Callback<bool>>(callback) : Callback<bool>();
  const auto onReply = [this, self = sharedOf(this), done](const Value& reply) {
    const bool arrived = !reply.has("error");
    const auto& player = UserInfo::instance();
    // What was changed here without a connection is newer than the server's copy.
    const bool isNewer = player->hasData() && !UpdatePlayerInfoCommand::wasSent();
    if (arrived && !isNewer) player->fromGameObject(reply["data"]);
    if (arrived && isNewer) runCommand<UpdatePlayerInfoCommand>();
    done(arrived);
  };
  Services::getInstance().apiWithTokenRequest(ApiEnum::USER_GET_DATA, {}, "GET", {this, onReply});
}

}  // namespace quorbel
