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
  static Filter fill(std::uint32_t rgb);                    // draws the picture's shape in one colour
  static Filter light();  // adds the picture's light to what lies below, without covering it
  // Leaves a hole in the picture: everything within `radius` of a box around `centre` isn't drawn. A flat box
  // gives a pill, one without a size a circle. The hole's edge is soft, `edge` points inwards. All measures
  // are in points of the stage.
  static Filter hole(Point centre, Point size, double radius, double edge = 1);
  bool operator==(const Filter&) const = default;
};

}  // namespace quorbel
