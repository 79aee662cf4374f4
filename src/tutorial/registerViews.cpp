#include "tutorial/registerViews.h"

#include "core/ViewRegistry.h"
#include "tutorial/overlay/FTUEPopup.h"
#include "ui/popups/PlaceholderPopup.h"

namespace quorbel {

namespace {
Params welcome() { return {{"ids", std::vector<std::string>{"FTUE-A1-01"}}}; }
}  // namespace

void registerTutorialViews() {
  ViewRegistry::popup(
      {.name = FTUEPopup::NAME, .make = view<FTUEPopup>, .pictures = {"tutorial"}, .sample = welcome});
  PlaceholderPopup::add({"FTUEResetPopup"});
}

}  // namespace quorbel
