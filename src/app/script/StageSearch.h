#pragma once

#include <optional>
#include <string>
#include <vector>

#include "stage/Stage.h"

namespace quorbel {

// Find what a player can see and touch. A name must be the whole name or text of something; a text may be a
// part of what is shown. Line breaks count as blanks.
std::vector<std::string> visibleTexts(const Stage& stage);
bool seesText(const Stage& stage, const std::string& text);
std::optional<Point> touchPointOf(Stage& stage, const std::string& name);

}  // namespace quorbel
