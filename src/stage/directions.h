#pragma once

#include <vector>

#include "stage/TextRun.h"

namespace quorbel {

// Arabic and Hebrew are read from the right, but numbers and foreign names among them from the left. Splits
// the runs where the direction changes, and gives each its level: odd levels are read from the right, and a
// run with a higher level stands inside one with a lower level. Other texts stay as they are.
std::vector<TextRun> findDirections(std::vector<TextRun> runs);

}  // namespace quorbel
