#pragma once

#include "core/Params.h"
#include "device/Callback.h"

namespace quorbel {

// What the explanation of the game can be shown with (MainPopups::HOW_TO_PLAY).
struct HowToPlayParams {
  static constexpr Param<int> PAGE{"page"};                            // 0 to 9, where it opens
  static constexpr Param<Callback<>> CLOSE_CALLBACK{"closeCallback"};  // called once when it has gone
};

}  // namespace quorbel
