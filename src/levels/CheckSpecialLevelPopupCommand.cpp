#include "levels/CheckSpecialLevelPopupCommand.h"

#include "core/NavigationNotes.h"
#include "levels/LevelSystem.h"
#include "ui/popups/ActivatePopup.h"

namespace quorbel {

namespace {
constexpr double SHOWN_FOR = 2000;  // milliseconds
}

void CheckSpecialLevelPopupCommand::execute(int position, const Callback<>& callback) {
  const auto level = LevelSystem::inst().getLevel(position);
  const int visits = LevelSystem::inst().incLevelVisitsCount(position);
  if (!level || visits != 0 || level->location != QuestionEnum::LOCATION_SPECIAL_GAME) return callback();
  sendNotification(ShowPopupNote(ActivatePopup::NAME,
                                 {ActivatePopup::ICON_TEXTURE_NAME("specialLevel_icon"),
                                  ActivatePopup::LABEL_TEXTURE_NAME("lebel_special_level_title"),
                                  ActivatePopup::STAYS(SHOWN_FOR), ActivatePopup::CLOSE_CALLBACK(callback)}));
}

}  // namespace quorbel
