#pragma once

#include "stage/Filter.h"

namespace quorbel {

// Turns a picture grey; the weights tell how bright each colour becomes.
struct GrayscaleFilter : Filter {
  explicit GrayscaleFilter(float red = 0.3f, float green = 0.59f, float blue = 0.11f)
      : Filter(
            matrix({red, green, blue, 0, 0, red, green, blue, 0, 0, red, green, blue, 0, 0, 0, 0, 0, 1, 0})) {
  }
};

}  // namespace quorbel
