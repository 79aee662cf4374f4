#pragma once

#include "core/TextsEnum.h"
#include "duels/missions/MissionOutcomeScreen.h"
#include "duels/missions/MissionProgressVO.h"

namespace quorbel {

// The screen after a failed mission. The player can try again for a price, go back to the map or, after
// enough failures, skip the mission. DATA holds the PROGRESS of the mission.
class LoseMissionScreen : public MissionOutcomeScreen {
 public:
  static constexpr const char* NAME = "LoseMissionScreen";
  static constexpr Param<MissionProgressPtr> PROGRESS{"progress"};
  LoseMissionScreen()
      : MissionOutcomeScreen({.title = "label_perdu", .text = TextsEnum::LOSE_MISSION},
                             MissionStatusIcon::FAILED) {}

 protected:
  void build() override;
  void addButtons(Column& below) override;

 private:
  void data(const Params& game);
  void offerSkip();

  std::shared_ptr<Button> skip_;
  MissionProgressPtr progress_;
};

}  // namespace quorbel
