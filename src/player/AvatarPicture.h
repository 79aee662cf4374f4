#pragma once

#include <string>

#include "device/Callback.h"
#include "stage/Texture.h"

namespace quorbel {

// Draws the round picture of an avatar text. It comes at once when the avatars' parts are in memory, else as
// soon as they are; the blank avatar comes for a text that can't be drawn.
void avatarPicture(const std::string& avatarStr, Callback<TexturePtr> drawn);

}  // namespace quorbel
