#include "duels/registerViews.h"

#include "ui/PlaceholderPopup.h"
#include "ui/PlaceholderScreen.h"

namespace quorbel {

void registerDuelViews() {
  PlaceholderScreen::add({"ChampionScoreScreen"});
  PlaceholderPopup::add({"MissionFirstTimePopup", "MissionInfoPopup", "MissionSkipPopup"});
}

}  // namespace quorbel
