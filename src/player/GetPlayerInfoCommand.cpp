#include "player/GetPlayerInfoCommand.h"

#include "core/Constants.h"
#include "core/PlayerSettings.h"
#include "player/UpdatePlayerInfoCommand.h"
#include "player/UserInfo.h"
#include "server/ApiEnum.h"
#include "server/Services.h"

namespace quorbel {

namespace {

constexpr const char* ALERTS = Constants::SETTINGS_DEFI_NOTIFICATION;

// Whether the server has the name and the picture that the player has on this device. After a social login it
// may still have older ones.
bool isShownAs(const Value& copy) {
  const auto& player = UserInfo::instance();
  return copy["name"].text() == player->name() && copy["avatar"].text() == player->avatarStr();
}

// Saves the server's copy at once. Otherwise it would be missing without a connection, and the next change
// would erase it.
void take(const Value& copy, bool hadAlerts) {
  const auto& player = UserInfo::instance();
  player->fromGameObject(copy);
  const Value& alerts = copy["enable_notification"];  // the player may have switched them on another device
  if (!alerts.isNull() && PlayerSettings::inst().get(ALERTS) == hadAlerts)
    PlayerSettings::inst().set(ALERTS, alerts.integer() != 0);
  player->keep();
}

}  // namespace

void GetPlayerInfoCommand::execute(const Callback<bool>& done) {
  const Value asked = UserInfo::instance()->local().toObject();
  const bool hadAlerts = PlayerSettings::inst().get(ALERTS);
  const auto onReply = [this, self = sharedOf(this), done, asked, hadAlerts](const Value& reply) {
    const bool arrived = !reply.has("error");
    const auto& player = UserInfo::instance();
    if (arrived && player->local().toObject() == asked) {      // otherwise the player is just changing it
      const bool isNewer = UpdatePlayerInfoCommand::isOwed();  // changed here without a connection
      if (!isNewer) take(reply["data"], hadAlerts);
      if (isNewer || (player->hasData() && !isShownAs(reply["data"])))
        runCommand<UpdatePlayerInfoCommand>(UpdatePlayerInfoCommand::Bag{});
    }
    done(arrived);
  };
  auto& services = Services::getInstance();
  services.apiWithTokenRequest(ApiEnum::USER_GET_DATA, {}, "GET", services.aboutPlayer({this, onReply}));
}

}  // namespace quorbel
