#include "levels/registerViews.h"

#include "core/ViewRegistry.h"
#include "levels/MapScreen.h"

namespace quorbel {

void registerLevelViews() { ViewRegistry::screen({.name = MapScreen::NAME, .make = view<MapScreen>}); }

}  // namespace quorbel
