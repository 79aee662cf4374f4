#pragma once

#include "core/AbstractView.h"
#include "stage/AnimationClock.h"
#include "ui/Studio.h"
#include "ui/StudioMood.h"

namespace quorbel {

struct ShowScreenNote;

// The studio behind every screen. When the next screen wants another look, a new studio slides in with it,
// and the old one slides out with the old screen. A StudioNote changes the mood of the lights.
class Background : public AbstractView {
 protected:
  void initializeContent() override;

 private:
  void onShowScreen(const ShowScreenNote& next);
  bool change(const Backdrop& look);  // returns false when the studio looks like that already
  void travel();
  void fadeIn();
  void dropOld();
  void onFrame(double seconds);

  std::shared_ptr<Studio> studio_;  // the newest one; older ones lie below it until it has come in
  std::shared_ptr<DelayedCall> greyEnd_;
  StudioMood mood_;
  double lit_ = 0;  // seconds since the lights were switched on
};

}  // namespace quorbel
