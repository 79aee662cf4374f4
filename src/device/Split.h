#pragma once

#include <string>
#include <string_view>
#include <vector>

namespace quorbel {

// Returns the pieces of a text between the separators. Empty pieces count, so there is always at least one.
std::vector<std::string> split(std::string_view text, std::string_view separator);

}  // namespace quorbel
