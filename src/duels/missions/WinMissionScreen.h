#pragma once

#include "core/TextsEnum.h"
#include "duels/missions/MissionOutcomeScreen.h"

namespace quorbel {

// The mission is accomplished: on the map the champion's questions are open now.
class WinMissionScreen : public MissionOutcomeScreen {
 public:
  static constexpr const char* NAME = "WinMissionScreen";
  WinMissionScreen()
      : MissionOutcomeScreen({.title = "label_bravo", .text = TextsEnum::BRAVO_MISSION, .isVictory = true},
                             MissionStatusIcon::ACCOMPLISHED) {}
};

}  // namespace quorbel
