#pragma once

#include <string>

#include "../waitFor.h"

namespace quorbel {

// The game without a display: its content, its levels, and the player whose data lie in the folder.
bool openGame(const std::string& data, const std::string& server = "");

}  // namespace quorbel
