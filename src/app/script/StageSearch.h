#pragma once

#include <optional>
#include <string>
#include <vector>

#include "stage/Stage.h"

namespace quorbel {

// Looks for what a player would see and reach. Names match a whole name or text, texts any part of one; line
// breaks count as blanks.
std::vector<std::string> visibleTexts(const Stage& stage);
bool seesText(const Stage& stage, const std::string& text);
std::optional<Point> touchPointOf(Stage& stage, const std::string& name);

}  // namespace quorbel
