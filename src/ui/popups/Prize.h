#pragma once

#include "ui/GiftBox.h"
#include "ui/motion/Sunburst.h"

namespace quorbel {

// What the player has got leaps out of a present with a flash, before rays of light. Its origin is the foot
// of the present, below which nothing of that is seen.
class Prize : public Sprite {
 public:
  explicit Prize(DisplayPtr thing) : thing_(std::move(thing)) {}
  void wrap();             // it can't be seen yet
  void unwrap();           // soon
  void takeAway();         // still wrapped
  void cheer();            // stars fly out from behind it
  Callback<Point> opened;  // where on the stage, as the lid flies off
  Rectangle ownBounds() const override { return {}; }

 protected:
  void build() override;

 private:
  void open();
  void reveal(bool isOpen);

  DisplayPtr thing_;
  SpritePtr holder_;  // of the thing; it stands on its foot
  std::shared_ptr<Sunburst> rays_;
  ImagePtr flash_;  // hides what is behind the open box
  std::shared_ptr<GiftBox> present_;
  std::shared_ptr<DelayedCall> opening_;
};

}  // namespace quorbel
