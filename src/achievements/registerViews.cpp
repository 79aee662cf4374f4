#include "achievements/registerViews.h"

#include "ui/PlaceholderScreen.h"
#include "ui/popups/PlaceholderPopup.h"

namespace quorbel {

void registerAchievementViews() {
  PlaceholderScreen::add({"AchievementSceen2"});
  PlaceholderPopup::add({"BadgePopup"});
}

}  // namespace quorbel
