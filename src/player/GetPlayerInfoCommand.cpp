#include "player/GetPlayerInfoCommand.h"

#include "player/UpdatePlayerInfoCommand.h"
#include "player/UserInfo.h"
#include "server/ApiEnum.h"
#include "server/Services.h"

namespace quorbel {

void GetPlayerInfoCommand::execute(std::any callback) {
  const auto done = callback.has_value() ? std::any_cast<Callback<bool>>(callback) : Callback<bool>();
  const Value asked = UserInfo::instance()->local().toObject();
  const auto onReply = [this, self = sharedOf(this), done, asked](const Value& reply) {
    const bool arrived = !reply.has("error");
    const auto& player = UserInfo::instance();
    // What was changed here without a connection, or since the server was asked, is newer than its copy.
    const bool isNewer = player->hasData() && !UpdatePlayerInfoCommand::wasSent();
    if (arrived && !isNewer && player->local().toObject() == asked) player->fromGameObject(reply["data"]);
    if (arrived && isNewer) runCommand<UpdatePlayerInfoCommand>();
    done(arrived);
  };
  Services::getInstance().apiWithTokenRequest(ApiEnum::USER_GET_DATA, {}, "GET", {this, onReply});
}

}  // namespace quorbel
