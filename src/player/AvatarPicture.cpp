#include "player/AvatarPicture.h"

#include <exception>
#include <functional>
#include <utility>
#include <vector>

#include "core/ClipLibraryManager.h"
#include "core/Dimension.h"
#include "core/Logger.h"
#include "player/AvatarPainter.h"
#include "ui/Pictures.h"

namespace quorbel {

namespace {

TexturePtr draw(const std::string& avatarStr) {
  const auto parts = ClipLibraryManager::getInstance().getLibrary("avatar");
  if (!parts || avatarStr.rfind("v3", 0) != 0) return textureNamed("blank_avatar");
  static const auto library = parts;  // the painter keeps drawing from it
  static AvatarPainter painter(*library, Dimension::stageScale());
  try {
    return Texture::fromBitmap(painter.icon(avatarStr), Dimension::stageScale());
  } catch (const std::exception& error) {
    Logger::logToFile("[AvatarPicture]", error.what());
    return textureNamed("blank_avatar");
  }
}

}  // namespace

void avatarPicture(const std::string& avatarStr, Callback<TexturePtr> drawn) {
  static std::vector<std::function<void()>> waiting;
  auto& libraries = ClipLibraryManager::getInstance();
  if (libraries.getLibrary("avatar")) return drawn(draw(avatarStr));
  waiting.push_back([avatarStr, drawn] { drawn(draw(avatarStr)); });
  if (waiting.size() > 1) return;  // being loaded
  const auto finish = [] {
    for (const auto& answer : std::exchange(waiting, {})) answer();
  };
  libraries.loadList({"avatar.clips"}, {&libraries, finish}, {&libraries, finish});
}

}  // namespace quorbel
