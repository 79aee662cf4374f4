#include "app/registerViews.h"

#include "achievements/registerViews.h"
#include "app/SplashScreen.h"
#include "app/title/StartScreen.h"
#include "core/SplashParams.h"
#include "core/ViewRegistry.h"
#include "credits/registerViews.h"
#include "duels/registerViews.h"
#include "input/registerViews.h"
#include "levels/registerViews.h"
#include "play/registerViews.h"
#include "profile/registerViews.h"
#include "server/registerViews.h"
#include "shop/registerViews.h"
#include "social/registerViews.h"
#include "tutorial/registerViews.h"
#include "ui/registerViews.h"

namespace quorbel {

namespace {

// Duels are announced in the hall where they take place.
Backdrop hallOf(const Params& splash) {
  const auto label = splash.get(SplashParams::LABEL, "question");
  return label == "question" || label == "missionGold" ? Backdrop::ON_AIR : Backdrop::ANNOUNCED_DUEL;
}

}  // namespace

void registerViews() {
  ViewRegistry::screen({.name = StartScreen::NAME, .make = view<StartScreen>, .backdrop = Backdrop::ON_AIR});
  ViewRegistry::screen({.name = SplashScreen::NAME,
                        .make = view<SplashScreen>,
                        .backdrop = Backdrop::ON_AIR,
                        .backdropWith = hallOf});
  registerUiViews();
  registerInputViews();
  registerServerViews();
  registerCreditViews();
  registerLevelViews();
  registerPlayViews();
  registerDuelViews();
  registerShopViews();
  registerTutorialViews();
  registerAchievementViews();
  registerSocialViews();
  registerProfileViews();
}

}  // namespace quorbel
