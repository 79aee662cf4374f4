#pragma once

#include "stage/Filter.h"

namespace quorbel {

// Makes light of a picture: it is added to what lies below instead of covering it, whose colours stay pure.
struct LightFilter : Filter {
  LightFilter() : Filter(matrix({1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 0, 0})) {}
};

}  // namespace quorbel
