#pragma once

#include "player/avatar/SelectableAvatarIcon.h"
#include "ui/lists/TilePool.h"

namespace quorbel {

// The tiles of the avatar chooser.
class AvatarPool : public TilePool {
 public:
  static constexpr std::uint32_t DEFAULT_COLOR = 0xFFCB3D;
  static std::uint32_t getColor(int index);  // the colour of the disc behind a preset avatar

  explicit AvatarPool(double scale = 1)
      : TilePool([] { return make<SelectableAvatarIcon>(); }, "SelectableAvatarIcon", scale) {}
};

}  // namespace quorbel
