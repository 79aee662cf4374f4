#pragma once

#include <string>

#include "stage/Texture.h"

namespace quorbel {

// The nine-slice pictures that panels and buttons are made of, by their names.
class ScaleAssets {
 public:
  static void build();                                      // called when the start-up pictures are loaded
  static NineTexture get9Texture(const std::string& name);  // empty for an unknown name
};

}  // namespace quorbel
