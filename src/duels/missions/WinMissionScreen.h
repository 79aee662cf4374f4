#pragma once

#include <algorithm>

#include "core/Dimension.h"
#include "core/TextsEnum.h"
#include "duels/missions/MissionOutcomeScreen.h"
#include "ui/Studio.h"

namespace quorbel {

// The screen after an accomplished mission. On the map the champion's questions can be played now.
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
  // The room to leave free above the content. On a low stage the floor begins further down, and the podium
  // must stand on it, not in front of the stairs.
  static double aboveFloor() {
    constexpr double USUAL = 472, SPRINGS = 1.4;  // points of the page; springs take back a part of the room
    return SPRINGS * std::max(0.0, Studio::floorEdge() / Dimension::relativeScale() - USUAL);
  }
};

}  // namespace quorbel
