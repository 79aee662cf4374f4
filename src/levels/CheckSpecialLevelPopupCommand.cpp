#include "levels/CheckSpecialLevelPopupCommand.h"

#include "core/NavigationNotes.h"
#include "core/Params.h"
#include "levels/LevelSystem.h"

namespace quorbel {

namespace {
constexpr int SPECIAL_LOCATION = 2;
constexpr double SHOWN_FOR = 2000;  // milliseconds
}  // namespace

void CheckSpecialLevelPopupCommand::execute(std::any data) {
  const Params params = Params::read<Params>(data);
  const int position = params.get<int>("levelIndex");
  const auto callback = params.get<Callback<>>("callback");
  const auto level = LevelSystem::inst().getLevel(position);
  const int visits = LevelSystem::inst().incLevelVisitsCount(position);
  if (!level || visits != 0 || level->location != SPECIAL_LOCATION) return callback();
  sendNotification(ShowPopupNote("ActivatePopup", {{"iconTextureName", "specialLevel_icon"},
                                                   {"labelTextureName", "lebel_special_level_title"},
                                                   {"delay", SHOWN_FOR},
                                                   {"closeCallback", callback}}));
}

}  // namespace quorbel
