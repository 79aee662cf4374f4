/*
 * Reacts to two events of the player's data. Saving and loading both report the birth date to the
 * achievements and ask for a check of one badge; saving then also fetches the profile from the
 * server or sends it there.
 */
#include "play/ProfileWatch.h"

#include "achievements/AchEnum.h"
#include "achievements/Achievements.h"
#include "notes/BadgeNotes.h"
#include "player/GetPlayerInfoCommand.h"
#include "player/UpdatePlayerInfoCommand.h"
#include "player/UserInfo.h"

namespace quorbel {

void ProfileWatch::build() {
  const auto& player = UserInfo::instance();
  player->addEventListener(UserInfo::SAVE_DATA, {this, &ProfileWatch::onSaved});
  player->addEventListener(UserInfo::LOAD_DATA, {this, &ProfileWatch::checkBirthday});
}

void ProfileWatch::onSaved(const Event& event) {
  checkBirthday();
  // The event has to carry a bool, since any_cast throws for any other type.
  const bool serverKnowsMore = std::any_cast<bool>(event.data);
  if (serverKnowsMore)
    runCommand<GetPlayerInfoCommand>();
  else
    runCommand<UpdatePlayerInfoCommand>(UpdatePlayerInfoCommand::Bag{.tellsPlayer = true});
}

void ProfileWatch::checkBirthday() {
  Achievements::instance().counting(
      {.type = AchOppEnum::CM_SET_PLAYER_INFO, .birthdate = UserInfo::instance()->local().birthdate});
  sendNotification(CheckAchievementNote({AchEnum::grandday}));
}

}  // namespace quorbel
