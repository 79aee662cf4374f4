#pragma once

#include <any>

#include "device/Callback.h"

namespace quorbel {

// An item of a list, and what to call when something happens to it.
struct ScrollObject {
  std::any data;
  Callback<> callback;
};

}  // namespace quorbel
