#pragma once

#include <vector>

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// A heart on a stick, which somebody in the audience holds up to comfort a player who has lost. Small hearts
// may rise from it. The elbow of whoever holds it is at the origin.
class Comfort : public Sprite {
 public:
  static constexpr double WIDTH = 150;  // with room to sway
  // Tells how wide the room for the small hearts is, from the left edge of the stage. To be called when the
  // heart has its place.
  void roomAbove(double width);
  void show(double seconds, bool othersRise = true);  // draws it so long after it was raised; 0 hides it

 protected:
  void build() override;

 private:
  ImagePtr heart_;
  std::vector<ImagePtr> thoughts_;
  double aside_ = 0, sways_ = 0;  // how far the small hearts move aside and sway on their way up
};

}  // namespace quorbel
