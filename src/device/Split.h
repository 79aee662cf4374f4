#pragma once

#include <string>
#include <string_view>
#include <vector>

namespace quorbel {

// All pieces of a text, also empty ones: always at least one.
std::vector<std::string> split(std::string_view text, std::string_view separator);

}  // namespace quorbel
