#pragma once

#include "stage/DisplayObject.h"

namespace quorbel {

// A row comes to `place` from beyond the list's right edge. It doesn't fade in: what lies behind it would
// shine through.
void slideIn(DisplayObject& row, double place, double edge, double delay);

constexpr double AFTER_ROW_ABOVE = 0.05;  // seconds until the next one follows

}  // namespace quorbel
