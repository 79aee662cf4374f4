#pragma once

#include <algorithm>

#include "core/Dimension.h"
#include "core/TextsEnum.h"
#include "duels/missions/MissionOutcomeScreen.h"
#include "ui/Studio.h"

namespace quorbel {

// The mission is accomplished: on the map the champion's questions are open now.
class WinMissionScreen : public MissionOutcomeScreen {
 public:
  static constexpr const char* NAME = "WinMissionScreen";
  WinMissionScreen()
      : MissionOutcomeScreen({.title = "label_bravo",
                              .text = TextsEnum::BRAVO_MISSION,
                              .isVictory = true,
                              .head = aboveFloor()},
                             MissionStatusIcon::ACCOMPLISHED) {}

 private:
  // On a low stage the floor begins further down: the podium stands on it, not before the stairs.
  static double aboveFloor() {
    constexpr double USUAL = 472, SPRINGS = 1.4;  // of a page; springs take back a part
    return SPRINGS * std::max(0.0, Studio::floorEdge() / Dimension::relativeScale() - USUAL);
  }
};

}  // namespace quorbel
