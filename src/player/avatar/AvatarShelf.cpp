/*
 * Stores textures by avatar text, beside the callbacks that wait for them. When find() returns
 * null, a caller can join the waiters with await(), and arrive() later stores the texture and
 * calls them back. Only texts recorded by arrive() can be freed by thinOut(); put() alone doesn't
 * record them.
 */
#include "player/avatar/AvatarShelf.h"

#include "core/Game.h"
#include "core/TextureSettings.h"
#include "player/BasePlayerInfo.h"

namespace quorbel {

TexturePtr AvatarShelf::blank() const { return Game::assets().picture(blankName_); }

TexturePtr AvatarShelf::find(const std::string& avatarStr) const {
  if (avatarStr.empty() || avatarStr == BasePlayerInfo::EMPTY) return blank();
  const auto found = textures_.find(avatarStr);
  return found == textures_.end() ? nullptr : found->second;
}

TexturePtr AvatarShelf::put(const std::string& avatarStr, const Bitmap& picture) {
  return textures_[avatarStr] = Texture::fromBitmap(picture, TextureSettings::scale());
}

void AvatarShelf::drop(const std::string& avatarStr) {
  textures_.erase(avatarStr);
  awaited_.erase(avatarStr);
  promised_.erase(avatarStr);
  std::erase(arrived_, avatarStr);
}

bool AvatarShelf::await(const std::string& avatarStr, OnTexture callback) {
  auto& waiting = awaited_[avatarStr];
  waiting.push_back(std::move(callback));
  return waiting.size() == 1;
}

void AvatarShelf::forgo(const std::string& avatarStr, const OnTexture& callback) {
  const auto found = awaited_.find(avatarStr);
  if (found == awaited_.end()) return;
  std::erase(found->second, callback);
  if (found->second.empty()) awaited_.erase(found);
}

bool AvatarShelf::arrive(const std::string& avatarStr, const Bitmap* picture) {
  // Taking the list out of the map first lets a callback call await() or forgo() for the same text
  // without changing the list being walked.
  const auto waiting = awaited_.extract(avatarStr);
  if (!picture || waiting.empty()) return false;
  const TexturePtr texture = put(avatarStr, *picture);
  arrived_.push_back(avatarStr);
  for (const auto& callback : waiting.mapped()) callback(texture, avatarStr);
  return true;
}

void AvatarShelf::thinOut(std::size_t most) {
  for (auto oldest = arrived_.begin(); arrived_.size() > most && oldest != arrived_.end();) {
    const auto found = textures_.find(*oldest);
    // The shelf itself holds one reference, so a higher count means that the texture is in use
    // elsewhere. Such pictures are passed over, and more than `most` may remain.
    if (found->second.use_count() > 1) {
      ++oldest;
      continue;
    }
    textures_.erase(found);
    // This must come before the erase below, which destroys the text.
    promise(*oldest);
    oldest = arrived_.erase(oldest);
  }
}

}  // namespace quorbel
