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

// Divides pictures among pages of about the same area, each of which pack() then takes. Throws when they are
// too few.
std::vector<std::vector<Picture>> divide(std::vector<Picture> pictures, std::size_t count, int padding,
                                         int largest);

}  // namespace quorbel::atlas
