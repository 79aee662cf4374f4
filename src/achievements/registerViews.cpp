#include "achievements/registerViews.h"

#include "achievements/AchievementSet.h"
#include "achievements/screen/AchievementsScreen2.h"
#include "achievements/screen/BadgePopup.h"
#include "core/ViewRegistry.h"

namespace quorbel {

namespace {
Params sampleBadge() { return {BadgePopup::VO(AchievementSet().list().back())}; }
}  // namespace

void registerAchievementViews() {
  ViewRegistry::screen({.name = AchievementsScreen2::NAME,
                        .make = view<AchievementsScreen2>,
                        .pictures = {"achIcons"},
                        .tag = "Profil::Badges"});
  ViewRegistry::popup(
      {.name = BadgePopup::NAME, .make = view<BadgePopup>, .pictures = {"achIcons"}, .sample = sampleBadge});
}

}  // namespace quorbel
