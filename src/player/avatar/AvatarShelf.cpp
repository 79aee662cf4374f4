#include "player/avatar/AvatarShelf.h"

#include "core/Game.h"
#include "core/TextureSettings.h"

namespace quorbel {

TexturePtr AvatarShelf::blank() const { return Game::assets().picture(blankName_); }

TexturePtr AvatarShelf::find(const std::string& avatarStr) const {
  if (avatarStr.empty() || avatarStr == "empty") return blank();
  const auto found = textures_.find(avatarStr);
  return found == textures_.end() ? nullptr : found->second;
}

TexturePtr AvatarShelf::put(const std::string& avatarStr, const Bitmap& picture) {
  return textures_[avatarStr] = Texture::fromBitmap(picture, TextureSettings::scale());
}

void AvatarShelf::drop(const std::string& avatarStr) {
  textures_.erase(avatarStr);
  awaited_.erase(avatarStr);
}

bool AvatarShelf::await(const std::string& avatarStr, OnTexture callback) {
  auto& waiting = awaited_[avatarStr];
  waiting.push_back(std::move(callback));
  return waiting.size() == 1;
}

bool AvatarShelf::arrive(const std::string& avatarStr, const Bitmap* picture) {
  const auto waiting = awaited_.extract(avatarStr);
  if (!picture || waiting.empty()) return false;
  const TexturePtr texture = put(avatarStr, *picture);
  for (const auto& callback : waiting.mapped()) callback(texture, avatarStr);
  return true;
}

}  // namespace quorbel
