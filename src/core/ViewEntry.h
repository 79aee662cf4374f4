#pragma once

#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "core/Backdrop.h"
#include "core/Params.h"

namespace quorbel {

class AbstractView;

// All that a screen or popup says about itself beside its own code:
//   ViewRegistry::screen({.name = MapScreen::NAME, .make = view<MapScreen>, .pictures = {"part1"}});
struct ViewEntry {
  std::string name;
  std::function<std::shared_ptr<AbstractView>()> make;
  std::vector<std::string> pictures;     // sheets that it needs later on, besides those that it shows at once
  Backdrop backdrop = Backdrop::STUDIO;  // of a screen
  std::function<Backdrop(const Params&)> backdropWith;  // where it depends on what the screen is shown with
  std::string tag;                    // of the audience measurement, sent when it has arrived
  std::vector<std::string> tagAfter;  // and again when one of these popups above it has gone
  std::function<Params()> sample;     // what it may be shown with: for the gallery, scripts and tests
};

}  // namespace quorbel
