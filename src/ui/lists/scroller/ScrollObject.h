#pragma once

#include <any>

#include "device/Callback.h"

namespace quorbel {

// An item of a list, with whom to call about it.
struct ScrollObject {
  std::any data;
  Callback<> callback;
};

}  // namespace quorbel
