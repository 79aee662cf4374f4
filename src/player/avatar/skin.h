#pragma once

#include <cstdint>
#include <string>

namespace quorbel {

// The colour of a drawn avatar's skin, for hands that are seen without him. Anybody else wears white gloves.
std::uint32_t skinOf(const std::string& avatarStr);

}  // namespace quorbel
