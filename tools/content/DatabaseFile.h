#pragma once

#include <filesystem>

#include "Content.h"

namespace quorbel::content {

// Writes the content as the game reads it: beside the file, which is replaced at the end. Throws when it
// cannot.
void writeDatabase(const Content& content, const std::filesystem::path& file);

}  // namespace quorbel::content
