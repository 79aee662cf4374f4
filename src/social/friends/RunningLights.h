#pragma once

#include <vector>

#include "stage/Sprite.h"
#include "stage/Tween.h"
#include "ui/Pictures.h"

namespace quorbel {

// A row of bulbs. Light runs along it for a while, then all of them shine at rest.
class RunningLights : public Sprite {
 public:
  RunningLights() { touchable(false); }
  void hang(const ImagePtr& bulb, Point at);
  void hangAround(const Rectangle& edge);  // adds bulbs along the four sides, evenly spaced
  void run();

 private:
  void shine(double seconds);

  std::vector<ImagePtr> bulbs_;
  TweenPtr running_;
};

}  // namespace quorbel
