#pragma once

#include <functional>
#include <string>
#include <vector>

#include "device/Callback.h"
#include "player/avatar/AvatarPainter.h"

namespace quorbel {

// Draws an avatar in pieces on another thread, for figures that move. `arrive` gets no pieces when the avatar
// can't be drawn: it may be a photograph, or another player's avatar text may be damaged.
using Pieces = std::vector<Bitmap>;
void drawAside(const std::string& avatar, double pixelsPerPoint, std::function<Pieces(AvatarPainter&)> draw,
               Callback<const Pieces&> arrive);

}  // namespace quorbel
