#pragma once

#include <string>

namespace quorbel {

// The picture that goes with a theme, by words of its name; any other theme gets a question mark.
const char* themeEmblem(const std::string& theme);

}  // namespace quorbel
