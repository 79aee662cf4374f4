#pragma once

#include <array>

#include "stage/AnimationClock.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

class AvatarPainter;

// The stars of the show on the studio's podium: the super champions of the first levels. They come once the
// screen stands still, each drawn like every avatar on another thread, and wave to the player.
class TitleCast : public Sprite {
 public:
  // Their hats reach up to the title. They hold the button like a banner, or stand below or beside it.
  void layout(double titleBottom, const Rectangle& button);
  void welcome(const ClockPtr& clock);  // they come as soon as they are drawn
  void leave(double delay);             // with a jump
  void makeRoom(bool v);                // the player is seen in their middle, or isn't

 protected:
  void build() override;

 private:
  struct Star {
    SpritePtr figure;
    ImagePtr body, arm;
  };
  struct Drawn;
  static Drawn draw(AvatarPainter& painter, const std::string& avatar, int arm);
  void arrive(std::size_t index, const Drawn& drawn, double scale);
  void goHome();
  void enter(std::size_t index);
  void wave(std::size_t index);
  Point place(std::size_t index) const;
  bool isThere(std::size_t index) const;

  std::array<Star, 3> stars_;
  ClockPtr clock_;
  double size_ = 1, apart_ = 0;  // from the middle to either side, when nobody stands there
  bool room_ = false;            // for the player
  bool parts_ = false;           // for a button as wide as the podium
};

}  // namespace quorbel
