#pragma once

#include "stage/DisplayObject.h"

namespace quorbel {

// Slides a row to `place` from beyond the list's right edge. The row doesn't fade in, as what lies behind it
// would shine through.
void slideIn(DisplayObject& row, double place, double edge, double delay);

constexpr double AFTER_ROW_ABOVE = 0.05;  // seconds from one row to the next

}  // namespace quorbel
