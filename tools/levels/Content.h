#pragma once

#include <string>

#include "../waitFor.h"

namespace quorbel {

// Opens the game without a display: its content, its levels, and the player whose data lie in the folder.
// Returns false when the content can't be read.
bool openGame(const std::string& data, const std::string& server = "");

}  // namespace quorbel
