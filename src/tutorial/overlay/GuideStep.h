#pragma once

#include <functional>
#include <optional>
#include <string>
#include <vector>

#include "stage/Geometry.h"

namespace quorbel {

// What a request to the guide may hold beside its messages: lists in the order of its steps, each as long as
// it needs to be.
struct GuideOptions {
  using Words = std::vector<std::string>;
  std::vector<Words> replaceTags;                // the placeholders of each message: {"[NAME]", "[THEME]"}
  std::vector<Words> replaceValues;              // what stands in their places
  std::vector<std::function<void()>> callbacks;  // called when the step is shown; may be empty
  std::vector<int> pointerTypes;                 // a BasePointer kind, or -1
  struct {
    std::optional<double> rotation;  // of the finger, in radians
  } pointerData;
  std::optional<double> edge;  // of the screen below, which the guide may stand behind; a height on the stage
};

// What the guide points at, on the stage; a step may have none.
using GuideTargets = std::vector<std::optional<Rectangle>>;

}  // namespace quorbel
