#include "achievements/registerViews.h"

#include "ui/PlaceholderPopup.h"
#include "ui/PlaceholderScreen.h"

namespace quorbel {

void registerAchievementViews() {
  PlaceholderScreen::add({"AchievementSceen2"});
  PlaceholderPopup::add({"BadgePopup"});
}

}  // namespace quorbel
