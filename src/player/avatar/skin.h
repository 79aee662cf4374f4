#pragma once

#include <cstdint>
#include <string>

namespace quorbel {

// Returns the colour of a drawn avatar's skin, for hands that are shown without the rest of the figure. For
// an avatar that isn't drawn it is white: then the hands wear gloves.
std::uint32_t skinOf(const std::string& avatarStr);

}  // namespace quorbel
