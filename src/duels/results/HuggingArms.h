#pragma once

#include "player/avatar/drawAside.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// Both arms of somebody who holds a large thing, in his own sleeves and without their hands. They are drawn
// for it on another thread; until then nothing is there.
class HuggingArms : public Sprite {
 public:
  explicit HuggingArms(double size) : size_(size) {}  // of him
  void dress(const std::string& avatar);              // masked players and photographs: in a violet suit
  void reach(int side, Point shoulder, Point wrist);  // 0: on the left of his picture

 protected:
  void build() override;

 private:
  void wear(const Pieces& pieces);

  const double size_;
  ImagePtr arms_[2];
  std::string avatar_;
};

}  // namespace quorbel
