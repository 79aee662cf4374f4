#pragma once

#include "core/Params.h"
#include "device/Callback.h"

namespace quorbel {

// Parameters of the popup that explains the game (MainPopups::HOW_TO_PLAY).
struct HowToPlayParams {
  static constexpr Param<int> PAGE{"page"};  // the page on which it opens, from 0 to 9
  static constexpr Param<Callback<>> CLOSE_CALLBACK{"closeCallback"};  // called once, when the popup has gone
};

}  // namespace quorbel
