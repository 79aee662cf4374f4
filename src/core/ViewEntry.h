#pragma once

#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "core/Backdrop.h"
#include "core/Params.h"

namespace quorbel {

class AbstractView;

// All that the game knows about a screen or popup besides its own code:
//   ViewRegistry::screen({.name = MapScreen::NAME, .make = view<MapScreen>, .pictures = {"part1"}});
struct ViewEntry {
  std::string name;
  std::function<std::shared_ptr<AbstractView>()> make;
  std::vector<std::string> pictures;     // sheets that it needs later on, besides those that it shows at once
  Backdrop backdrop = Backdrop::STUDIO;  // for screens only
  std::function<Backdrop(const Params&)> backdropWith;  // if the backdrop depends on the screen's parameters
  std::string tag;                    // sent to the audience measurement when the view has arrived
  std::vector<std::string> tagAfter;  // popups: when one of them has gone, the tag is sent again
  std::function<Params()> sample;     // example parameters for the gallery, scripts and tests
};

}  // namespace quorbel
