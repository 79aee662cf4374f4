#pragma once

#include <cairo.h>

#include <cstdint>

namespace quorbel {

// Sets the colour in which Cairo draws from now on.
inline void ink(cairo_t* cairo, std::uint32_t rgb, double alpha = 1) {
  cairo_set_source_rgba(cairo, (rgb >> 16 & 255) / 255.0, (rgb >> 8 & 255) / 255.0, (rgb & 255) / 255.0,
                        alpha);
}

}  // namespace quorbel
