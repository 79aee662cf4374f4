#include "levels/ChampionPicture.h"

#include <exception>

#include "core/ClipLibraryManager.h"
#include "core/Dimension.h"
#include "core/Logger.h"
#include "player/AvatarPainter.h"
#include "ui/Pictures.h"

namespace quorbel {

TexturePtr championPicture(const std::string& avatarStr) {
  const auto library = ClipLibraryManager::getInstance().getLibrary("avatar");
  if (!library || avatarStr.rfind("v3", 0) != 0) return textureNamed("blank_avatar");
  try {
    AvatarPainter painter(*library, Dimension::stageScale());
    return Texture::fromBitmap(painter.icon(avatarStr), Dimension::stageScale());
  } catch (const std::exception& error) {
    Logger::logToFile("[MapScreen]", error.what());
    return textureNamed("blank_avatar");
  }
}

}  // namespace quorbel
