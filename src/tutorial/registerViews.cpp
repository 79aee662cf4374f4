#include "tutorial/registerViews.h"

#include "core/ViewRegistry.h"
#include "tutorial/FTUEResetPopup.h"
#include "tutorial/Tutorial.h"
#include "tutorial/overlay/FTUEPopup.h"

namespace quorbel {

namespace {
Params everyText() { return {{"ids", Tutorial::txt().ids()}}; }  // to be read in one go
}  // namespace

void registerTutorialViews() {
  ViewRegistry::popup(
      {.name = FTUEPopup::NAME, .make = view<FTUEPopup>, .pictures = {"tutorial"}, .sample = everyText});
  ViewRegistry::popup({.name = FTUEResetPopup::NAME, .make = view<FTUEResetPopup>});
}

}  // namespace quorbel
