#pragma once

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// The box of a daily gift, in the colours that the strip of days shows for its day. It stands closed,
// trembles and bursts open: the lid flies up, and the box drops out of sight. It can also sink away without
// having been opened.
class GiftBox : public Sprite {
 public:
  static constexpr double WIDTH = 170, HEIGHT = 196;
  void close(int day);  // shows it closed; the day is 1 to 5
  void shiver(double seconds);
  void open(double stays = 0);  // seconds until the box follows its lid
  void sink();
  Rectangle ownBounds() const override { return {0, 0, WIDTH, HEIGHT}; }

 protected:
  void build() override;

 private:
  void drop(double after);

  SpritePtr whole_, top_;  // the whole box; its lid with the bow
  ImagePtr light_, box_, ribbon_, lid_, bow_;
};

}  // namespace quorbel
