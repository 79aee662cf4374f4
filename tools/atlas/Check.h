#pragma once

#include <filesystem>

namespace quorbel::atlas {

// Prints every picture that the code asks for by name and no built texture provides. Returns their number.
int check(const std::filesystem::path& sources, const std::filesystem::path& textures);

}  // namespace quorbel::atlas
