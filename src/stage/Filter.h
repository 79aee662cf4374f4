#pragma once

#include <array>
#include <cstdint>

#include "stage/Geometry.h"

namespace quorbel {

// How the pixels of one picture are changed while they are drawn, in one pass.
struct Filter {
  enum class Kind { None, Matrix, Fill, Hole };
  Kind kind = Kind::None;
  std::array<float, 20> values{};

  static Filter matrix(const std::array<float, 20>& rows);  // 4 rows of r g b a and an offset (0 to 1)
  static Filter fill(std::uint32_t rgb);                    // the colour in the picture's shape
  static Filter light();  // the picture shines on what lies below instead of covering it
  // Nothing is drawn within `radius` of a line or box around the centre (stage points): a line makes a pill,
  // and one without length a circle. Its edge is soft, so many points inwards.
  static Filter hole(Point centre, Point size, double radius, double edge = 1);
  bool operator==(const Filter&) const = default;
};

}  // namespace quorbel
