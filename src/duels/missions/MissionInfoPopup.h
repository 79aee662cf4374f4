#pragma once

#include "duels/missions/MissionProgressVO.h"
#include "duels/missions/MissionText.h"
#include "ui/CostView.h"
#include "ui/popups/FramedPopup.h"

namespace quorbel {

// Tells what a mission asks for, before the player begins it with "GO". After a failure "GO" costs credits,
// and after some more failures the mission can also be skipped. The cross only closes the popup.
class MissionInfoPopup : public FramedPopup {
 public:
  static constexpr const char* NAME = "MissionInfoPopup";
  static constexpr Param<std::shared_ptr<MissionVO>> MISSION_VO{"missionVO"};
  static constexpr Param<MissionProgressPtr> PROGRESS_VO{"progressVO"};
  static constexpr Param<Callback<int>> CALLBACK{"callback"};  // gets PLAY or SKIP when the popup has closed
  static constexpr int PLAY = 1, SKIP = 2;
  MissionInfoPopup() : FramedPopup("label_mission", {BasicConstants::POPUP_BIG_SIZE.x, 840}) {}
  std::string name() const override { return NAME; }
  using FramedPopup::data;
  void data(Params value) override;

 protected:
  void fill(Column& content) override;
  void onHideCompleteHandler() override;

 private:
  void choose(int choice);

  std::shared_ptr<MissionText> text_;
  std::shared_ptr<Column> skip_;  // holds the button that skips the mission
  std::shared_ptr<CostView> cost_;
  int status_ = 0;  // PLAY or SKIP; 0: nothing was chosen
};

}  // namespace quorbel
