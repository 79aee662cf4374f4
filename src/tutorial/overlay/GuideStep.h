#pragma once

#include <functional>
#include <optional>
#include <string>
#include <utility>
#include <vector>

#include "stage/Geometry.h"

namespace quorbel {

// The guide says something, points at something, or both. One who only points doesn't come herself.
struct GuideStep {
  std::string id = "";  // of her message
  // What stands in the place of its marks, in their order: {{"[NAME]", "Hugo"}, {"[THEME]", "Sport"}}
  std::vector<std::pair<std::string, std::string>> words = {};
  int pointer = -1;                      // a BasePointer kind
  std::optional<Rectangle> target = {};  // of the pointer, on the stage
  std::optional<double> turn = {};       // of the finger, in radians
  std::function<void()> onShown = nullptr;

  bool looksLike(const GuideStep& other) const { return id == other.id && target == other.target; }
};

}  // namespace quorbel
