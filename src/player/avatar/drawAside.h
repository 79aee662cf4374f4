#pragma once

#include <functional>
#include <string>
#include <vector>

#include "device/Callback.h"
#include "player/avatar/AvatarPainter.h"

namespace quorbel {

// Draws pieces of somebody on another thread, for figures that move. `arrive` gets none of whom can't be
// drawn: there may be only a photograph, and other players' texts may be damaged.
using Pieces = std::vector<Bitmap>;
void drawAside(const std::string& avatar, double pixelsPerPoint, std::function<Pieces(AvatarPainter&)> draw,
               Callback<const Pieces&> arrive);

}  // namespace quorbel
