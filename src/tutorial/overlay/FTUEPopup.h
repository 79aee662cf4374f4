#pragma once

#include "tutorial/overlay/CirclePointer.h"
#include "tutorial/overlay/FingerPointer.h"
#include "tutorial/overlay/GuidePanel.h"
#include "tutorial/overlay/GuideStep.h"
#include "ui/popups/BasePopup.h"

namespace quorbel {

// The popup with the guide. She says one message after another and may point at something on the screen
// below, which still takes touches. A touch anywhere leads to the next message, but while a finger taps on a
// target, only a touch there does. Only Tutorial shows and hides the guide, and is told when she has gone.
class FTUEPopup : public BasePopup {
 public:
  static constexpr const char* NAME = "FTUEPopup";
  static constexpr Param<std::vector<GuideStep>> STEPS{"steps"};
  // The upper edge, on the stage, of something that the guide may stand behind.
  static constexpr Param<std::optional<double>> EDGE{"edge"};
  std::string name() const override { return NAME; }

  void data(Params request) override;
  void appear() override;
  void hide() override;

  bool waits() const { return step_ > 0 && !leaving_; }  // whether she waits for a touch
  std::optional<Rectangle> finger() const;               // where a finger taps: only a touch there leads on

 protected:
  void prepareComponents() override;
  void addChildren() override;
  void addedToStageHandler() override;
  bool isHiding() const override { return false; }  // nothing may cut the guide's exit short

 private:
  bool speaks() const { return !steps_.empty() && !steps_.front().id.empty(); }
  double standsOn() const;
  void nextStep();
  void point(const GuideStep& step);
  bool isForAnother(const Touch& touch) const;
  void onTouch(const Touch& touch);
  void hearTouches(bool on);
  void onGone();

  std::vector<GuideStep> steps_;
  std::size_t step_ = 0;  // the next one
  std::optional<double> edge_;
  bool leaving_ = false;
  std::shared_ptr<GuidePanel> panel_;
  std::shared_ptr<CirclePointer> circle_;
  std::shared_ptr<FingerPointer> finger_;
  std::shared_ptr<BasePointer> pointer_;  // the one that this step uses, if any
};

}  // namespace quorbel
