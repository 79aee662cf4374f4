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

// Name and picture are always this device's, so others may still see those from before a social login.
bool isShownAs(const Value& copy) {
  const auto& player = UserInfo::instance();
  return copy["name"].text() == player->name() && copy["avatar"].text() == player->avatarStr();
}

// Kept at once, or it would be missing without a connection, and be erased by the next change.
void take(const Value& copy, bool hadAlerts) {
  const auto& player = UserInfo::instance();
  player->fromGameObject(copy);
  const Value& alerts = copy["enable_notification"];  // switched on another device, unless it was here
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
    if (arrived && player->local().toObject() == asked) {      // else he is just changing it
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
