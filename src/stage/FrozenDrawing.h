#pragma once

#include <array>
#include <optional>
#include <vector>

#include "stage/Painter.h"

namespace quorbel {

// What a flattened sprite looked like: its quads in its own space, ready to be repeated anywhere.
struct FrozenDrawing {
  struct Piece {
    TexturePtr texture;
    std::array<Painter::Corner, 4> corners;
    Filter filter;
    std::optional<Rectangle> clip;
  };
  std::vector<Piece> pieces;
  bool taken = false;  // it is taken when the sprite is next drawn
};

}  // namespace quorbel
