#pragma once

#include <array>
#include <optional>
#include <vector>

#include "stage/Painter.h"

namespace quorbel {

// What a flattened Sprite looks like: the rectangles that it has drawn, in its own space, ready to be drawn
// again.
struct FrozenDrawing {
  struct Piece {
    TexturePtr texture;
    std::array<Painter::Corner, 4> corners;
    Filter filter;
    std::optional<Rectangle> clip;
  };
  std::vector<Piece> pieces;
  bool taken = false;  // false until the sprite has been drawn once
};

}  // namespace quorbel
