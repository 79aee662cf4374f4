#pragma once

#include <filesystem>

#include "Content.h"

namespace quorbel::content {

// Writes the content as the database that the game reads. The old file is replaced once the new one is
// complete. Throws when that isn't possible.
void writeDatabase(const Content& content, const std::filesystem::path& file);

}  // namespace quorbel::content
