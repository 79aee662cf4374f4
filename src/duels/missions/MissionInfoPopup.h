#pragma once

#include "duels/missions/MissionProgressVO.h"
#include "duels/missions/MissionText.h"
#include "ui/CostView.h"
#include "ui/popups/FramedPopup.h"

namespace quorbel {

// What a mission asks for, with "GO" and its price after a failure; later it may be skipped too. The cross
// chooses nothing.
class MissionInfoPopup : public FramedPopup {
 public:
  static constexpr const char* NAME = "MissionInfoPopup";
  static constexpr Param<std::shared_ptr<MissionVO>> MISSION_VO{"missionVO"};
  static constexpr Param<MissionProgressPtr> PROGRESS_VO{"progressVO"};
  static constexpr Param<Callback<int>> CALLBACK{"callback"};  // gets what was chosen once it has gone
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
  std::shared_ptr<Column> skip_;  // its button
  std::shared_ptr<CostView> cost_;
  int status_ = 0;  // what was chosen
};

}  // namespace quorbel
