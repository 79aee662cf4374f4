#pragma once

#include "player/avatar/drawAside.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// Both arms of a player who hugs a large thing, without their hands and in the sleeves of his avatar. Another
// thread draws them; until then nothing is shown.
class HuggingArms : public Sprite {
 public:
  explicit HuggingArms(double size) : size_(size) {}  // `size`: the scale of the player's picture
  void dress(const std::string& avatar);              // a player without a drawn avatar gets a violet suit
  void reach(int side, Point shoulder, Point wrist);  // `side`: 0 is the left one in the picture

 protected:
  void build() override;

 private:
  void wear(const Pieces& pieces);

  const double size_;
  ImagePtr arms_[2];
  std::string avatar_;
};

}  // namespace quorbel
