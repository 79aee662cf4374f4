#include "player/avatar/skin.h"

#include "player/avatar/AvatarModel.h"
#include "player/avatar/ColorWarehouse.h"

namespace quorbel {

std::uint32_t skinOf(const std::string& avatarStr) {
  if (!AvatarModel::isDrawn(avatarStr)) return 0xFFFFFF;
  AvatarModel look;
  look.initFromString(avatarStr);
  return ColorWarehouse::instance().getColorSkin(look.skinColor_id - 1);
}

}  // namespace quorbel
