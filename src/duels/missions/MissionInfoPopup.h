#pragma once

#include "duels/missions/MissionText.h"
#include "ui/CostView.h"
#include "ui/popups/FramedPopup.h"

namespace quorbel {

// What a mission asks for, with "GO" and its price after a failure; later it may be skipped too. Data:
// "missionVO", "progressVO" and "callback" (a Callback<int>), which gets what was chosen once the popup has
// gone. The cross chooses nothing.
class MissionInfoPopup : public FramedPopup {
 public:
  static constexpr const char* NAME = "MissionInfoPopup";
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
