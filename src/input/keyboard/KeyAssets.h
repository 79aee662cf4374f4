#pragma once

#include <string>

#include "stage/Texture.h"

namespace quorbel {

// The pictures of the keys, read when they are first wanted.
class KeyAssets {
 public:
  static NineTexture face(const std::string& name);
  static TexturePtr icon(const std::string& key);  // null: the key shows its name
};

}  // namespace quorbel
