#pragma once

#include "core/Params.h"
#include "device/Callback.h"

namespace quorbel {

// What a game is announced with (MainScreens::SPLASH).
struct SplashParams {
  static constexpr Param<std::string> LABEL{"label"};
  static constexpr Param<Callback<>> APPEAR_COMPLETE{"appearComplete"};  // the label has slid in
};

}  // namespace quorbel
