#pragma once

#include <functional>
#include <optional>
#include <string>
#include <utility>
#include <vector>

#include "stage/Geometry.h"

namespace quorbel {

// One step of the guide: she says something, points at something, or both. If she only points, she isn't
// seen.
struct GuideStep {
  std::string id = "";  // of her message, if she says one
  // What replaces the placeholders of the message, in their order: {{"[NAME]", "Hugo"}, {"[THEME]", "Sport"}}
  std::vector<std::pair<std::string, std::string>> words = {};
  int pointer = -1;                      // how she points: a BasePointer::T_..., if she does
  std::optional<Rectangle> target = {};  // what she points at, on the stage
  std::optional<double> turn = {};       // of the finger, in radians
  std::function<void()> onShown = nullptr;

  bool looksLike(const GuideStep& other) const { return id == other.id && target == other.target; }
};

}  // namespace quorbel
