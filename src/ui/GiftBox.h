#pragma once

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// A present in the colours of a day of gifts, as the strip of days shows it but large. It waits closed, can
// hardly hold what is in it, and bursts open: the lid flies up and the box drops, both out of the window that
// it stands in. Or it sinks there as it is.
class GiftBox : public Sprite {
 public:
  static constexpr double WIDTH = 170, HEIGHT = 196;
  void close(int day);  // 1 to 5
  void shiver(double seconds);
  void open(double stays = 0);  // seconds that the box still stands without its lid
  void sink();
  Rectangle ownBounds() const override { return {0, 0, WIDTH, HEIGHT}; }

 protected:
  void build() override;

 private:
  void drop(double after);

  SpritePtr whole_, top_;  // standing on its foot; its lid with the bow
  ImagePtr light_, box_, ribbon_, lid_, bow_;
};

}  // namespace quorbel
