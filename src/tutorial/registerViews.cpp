/*
 * Registers the tutorial's two popups under their names, the first with a sample that has one step
 * for each message id.
 */
#include "tutorial/registerViews.h"

#include "core/ViewRegistry.h"
#include "tutorial/FTUEResetPopup.h"
#include "tutorial/Tutorial.h"
#include "tutorial/overlay/FTUEPopup.h"

namespace quorbel {

namespace {

// To be read in one go.
Params everyText() {
  std::vector<GuideStep> steps;
  // Only the id is set: placeholders get no replacements, and she points at nothing.
  for (const auto& id : Tutorial::txt().ids()) steps.push_back({.id = id});
  return {FTUEPopup::STEPS(steps)};
}

}  // namespace

void registerTutorialViews() {
  ViewRegistry::popup(
      {.name = FTUEPopup::NAME, .make = view<FTUEPopup>, .pictures = {"tutorial"}, .sample = everyText});
  ViewRegistry::popup({.name = FTUEResetPopup::NAME, .make = view<FTUEResetPopup>});
}

}  // namespace quorbel
