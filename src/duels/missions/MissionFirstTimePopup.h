#pragma once

#include "core/DelayCall.h"
#include "duels/missions/MissionProgressVO.h"
#include "server/content/MissionVO.h"
#include "stage/TextField.h"
#include "ui/Pictures.h"
#include "ui/popups/BasePopup.h"

namespace quorbel {

// Announces a champion's mission, when the player first meets it. It closes at a touch or by itself.
class MissionFirstTimePopup : public BasePopup {
 public:
  static constexpr const char* NAME = "MissionFirstTimePopup";
  static constexpr Param<std::shared_ptr<MissionVO>> MISSION{"mission"};
  static constexpr Param<MissionProgressPtr> PROGRESS{"progress"};
  static constexpr Param<Callback<>> CLOSE_CALLBACK{"closeCallback"};  // called once, whatever closed it
  static constexpr double DELAY = 3000;                                // milliseconds
  MissionFirstTimePopup();
  std::string name() const override { return NAME; }
  using BasePopup::data;
  void data(Params value) override;
  void appear() override;
  void hide() override;

 protected:
  void prepareComponents() override;
  void addChildren() override;
  void layout() override;
  void onAppearCompleteHandler() override;
  void onHideCompleteHandler() override;

 private:
  void onTouch(const Touch& touch);

  std::shared_ptr<Quad> ground_;  // takes the touches
  ImagePtr halo_, sign_;
  TextFieldPtr description_;
  std::shared_ptr<DelayCall> delay_;
  MissionProgressPtr progress_;
  Callback<> closeCallback_;
};

}  // namespace quorbel
