#include "tutorial/registerViews.h"

#include "core/ViewRegistry.h"
#include "tutorial/overlay/FTUEPopup.h"
#include "ui/popups/PlaceholderPopup.h"

namespace quorbel {

void registerTutorialViews() {
  ViewRegistry::popup({.name = FTUEPopup::NAME, .make = view<FTUEPopup>});
  PlaceholderPopup::add({"FTUEResetPopup"});
}

}  // namespace quorbel
