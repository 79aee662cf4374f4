#pragma once

#include <string>

#include "stage/Texture.h"

namespace quorbel {

// The named nine-slice pictures that panels and buttons are made of.
class ScaleAssets {
 public:
  static void build();                                      // once the start-up textures are in memory
  static NineTexture get9Texture(const std::string& name);  // empty for an unknown name
};

}  // namespace quorbel
