#pragma once

#include <cstdint>

#include "stage/Geometry.h"

namespace quorbel {

// The colours, sizes, points and easings of Constants. Headers include this file instead of Constants.h, or
// most of the game would have to be built again after each change of a text or a link.
class BasicConstants {
 public:
  static constexpr int POINTS_FOR_DUO = 1, POINTS_FOR_CARRE = 3, POINTS_FOR_CASH = 5, TOKEN_POINTS = 5;

  static constexpr std::uint32_t COLOR_LILAC = 0xAA28FF, COLOR_GREY = 0x403F41, COLOR_WHITE = 0xFFFFFF,
                                 COLOR_BLUE = 0x307FBD, COLOR_DARKBLUE = 0x1E75BA, COLOR_CYAN = 0x01A2B6,
                                 CHAMPION_GROUND_COLOR = 0xFAAF42;
  static constexpr double HOTSPOT_ALPHA = 0.9;

  static constexpr Point POPUP_SMALL_SIZE{564, 326}, POPUP_MEDIUM_SIZE{564, 617}, POPUP_BIG_SIZE{564, 826};

  static constexpr const char *TRANSITION_VERY_EASE_OUT_ELASTIC = "veryEaseOutElastic",
                              *TRANSITION_COLOR = "transitionColor",
                              *TRANSITION_LIGHT_EASE_OUT_ELASTIC = "lightEaseOutElastic",
                              *TRANSITION_LIGHT_EASY_OUT_BACK = "lightEasyOutBack",
                              *TRANSITION_HEAVY_EASY_OUT_BACK = "heavyEasyOutBack",
                              *TRANSITION_GENTLE_EASY_OUT_BACK = "gentleEasyOutBack",
                              *TRANSITION_QUORBEL_EASE_OUT_ELASTIC = "quorbelEaseOutElastic",
                              *TRANSITION_CUSTOM_EASY_IN_OUT = "customEaseInOut";
};

}  // namespace quorbel
