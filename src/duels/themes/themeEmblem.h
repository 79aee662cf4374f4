#pragma once

#include <string>

namespace quorbel {

// Returns the name of the picture for a theme, which it finds by a word of the theme's name. Without such a
// word it is a question mark.
const char* themeEmblem(const std::string& theme);

}  // namespace quorbel
