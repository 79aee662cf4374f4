#pragma once

#include <string>

#include "stage/Texture.h"

namespace quorbel {

// The round picture of an avatar text; the blank avatar when it can't be drawn.
TexturePtr championPicture(const std::string& avatarStr);

}  // namespace quorbel
