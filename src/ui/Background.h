#pragma once

#include "core/AbstractView.h"
#include "stage/AnimationClock.h"
#include "ui/Studio.h"
#include "ui/StudioMood.h"

namespace quorbel {

// The studio behind every screen. It follows the screen requests: a screen that wants another look has it
// fade in over the old one. Its lights feel what a StudioNote tells.
class Background : public AbstractView {
 protected:
  void initializeContent() override;

 private:
  void onShowScreen(const Notification& note);
  void change(const Backdrop& look);
  void onFrame(double seconds);

  std::shared_ptr<Studio> studio_;  // the newest; older ones lie below it while it fades in
  std::shared_ptr<DelayedCall> greyEnd_;
  StudioMood mood_;
  double lit_ = 0;  // seconds since the lights were switched on
};

}  // namespace quorbel
