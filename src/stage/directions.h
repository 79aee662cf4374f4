#pragma once

#include <vector>

#include "stage/TextRun.h"

namespace quorbel {

// Arabic and Hebrew are read from the right, numbers and other names among them from the left. Parts the runs
// where that changes and gives each its level: odd ones are read from the right, and whatever has one is
// drawn turned round within what is lower. Other texts stay as they are.
std::vector<TextRun> findDirections(std::vector<TextRun> runs);

}  // namespace quorbel
