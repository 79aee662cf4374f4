#pragma once

#include <map>
#include <string>
#include <vector>

#include "device/Callback.h"
#include "stage/Texture.h"

namespace quorbel {

// The avatars of one kind that are there, by avatar text, and those that are on their way with whoever waits
// for them.
class AvatarShelf {
 public:
  using OnTexture = Callback<const TexturePtr&, const std::string&>;  // with its avatar text
  explicit AvatarShelf(const char* blankName) : blankName_(blankName) {}

  TexturePtr blank() const;
  TexturePtr find(const std::string& avatarStr) const;  // none: make it or wait for it
  TexturePtr put(const std::string& avatarStr, const Bitmap& picture);
  void drop(const std::string& avatarStr);  // also one on its way

  bool isAwaited(const std::string& avatarStr) const { return awaited_.count(avatarStr); }
  bool await(const std::string& avatarStr, OnTexture callback);  // true: nobody did before
  // Puts what was awaited and tells everybody. Nothing comes of a missing picture.
  bool arrive(const std::string& avatarStr, const Bitmap* picture);

 private:
  const char* blankName_;
  std::map<std::string, TexturePtr> textures_;
  std::map<std::string, std::vector<OnTexture>> awaited_;
};

}  // namespace quorbel
