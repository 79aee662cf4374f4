#include "levels/registerViews.h"

#include "core/ViewRegistry.h"
#include "levels/MapScreen.h"

namespace quorbel {

void registerLevelViews() {
  ViewRegistry::screen(MapScreen::NAME, [] { return make<MapScreen>(); });
}

}  // namespace quorbel
