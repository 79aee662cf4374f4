#include "tutorial/registerViews.h"

#include "core/ViewRegistry.h"
#include "tutorial/Tutorial.h"
#include "tutorial/overlay/FTUEPopup.h"
#include "ui/popups/PlaceholderPopup.h"

namespace quorbel {

namespace {
Params everyText() { return {{"ids", Tutorial::txt().ids()}}; }  // to be read in one go
}  // namespace

void registerTutorialViews() {
  ViewRegistry::popup(
      {.name = FTUEPopup::NAME, .make = view<FTUEPopup>, .pictures = {"tutorial"}, .sample = everyText});
  PlaceholderPopup::add({"FTUEResetPopup"});
}

}  // namespace quorbel
