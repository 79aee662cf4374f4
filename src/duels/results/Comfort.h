#pragma once

#include <vector>

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// The heart on a stick that somebody in the audience has brought for whoever has lost. Small ones may rise
// from it for as long as he holds it up. His elbow is at the origin.
class Comfort : public Sprite {
 public:
  static constexpr double WIDTH = 150;  // it sways
  void roomAbove(double width);  // from the left edge of the stage, for the small ones; once it has its place
  void show(double seconds, bool othersRise = true);  // since he has raised it; below 0: not yet

 protected:
  void build() override;

 private:
  ImagePtr heart_;
  std::vector<ImagePtr> thoughts_;
  double aside_ = 0, sways_ = 0;  // of the small ones, on their way up
};

}  // namespace quorbel
