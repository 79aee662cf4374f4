#pragma once

#include "core/Params.h"
#include "device/Callback.h"

namespace quorbel {

// Parameters of the screen that announces a game (MainScreens::SPLASH).
struct SplashParams {
  static constexpr Param<std::string> LABEL{"label"};
  static constexpr Param<Callback<>> APPEAR_COMPLETE{"appearComplete"};  // called when the label has slid in
};

}  // namespace quorbel
