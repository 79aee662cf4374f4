#pragma once

#include <vector>

#include "Picture.h"

namespace quorbel::atlas {

struct Page {
  int width = 0, height = 0;
};

// Gives every picture its place on one compact page, `padding` pixels apart. Throws when the largest page
// is too small.
Page pack(std::vector<Picture>& pictures, int padding, int largest);

}  // namespace quorbel::atlas
