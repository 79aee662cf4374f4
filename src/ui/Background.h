#pragma once

#include "core/AbstractView.h"
#include "stage/AnimationClock.h"
#include "ui/Studio.h"
#include "ui/StudioMood.h"

namespace quorbel {

struct ShowScreenNote;

// The studio behind every screen. It follows the screen requests: a screen that wants another look brings
// a studio of its own, which travels with it while the old one leaves. Its lights feel what a StudioNote
// tells.
class Background : public AbstractView {
 protected:
  void initializeContent() override;

 private:
  void onShowScreen(const ShowScreenNote& next);
  bool change(const Backdrop& look);  // false: it looks like that already
  void travel();
  void fadeIn();
  void dropOld();
  void onFrame(double seconds);

  std::shared_ptr<Studio> studio_;  // the newest; older ones lie below it until it is there
  std::shared_ptr<DelayedCall> greyEnd_;
  StudioMood mood_;
  double lit_ = 0;  // seconds since the lights were switched on
};

}  // namespace quorbel
