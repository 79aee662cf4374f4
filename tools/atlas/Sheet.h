#pragma once

#include <filesystem>

namespace quorbel::atlas {

// Writes one labelled overview of each page in a folder of built textures, and one of all single pictures.
void writeSheets(const std::filesystem::path& textures, const std::filesystem::path& folder);

}  // namespace quorbel::atlas
