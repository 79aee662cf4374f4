#pragma once

#include "ui/GiftBox.h"
#include "ui/motion/Sunburst.h"

namespace quorbel {

// A present, out of which leaps what the player has got, with a flash and rays of light behind it. Its origin
// is the foot of the present; below that nothing of the present is seen.
class Prize : public Sprite {
 public:
  explicit Prize(DisplayPtr thing) : thing_(std::move(thing)) {}
  void wrap();             // shows the closed present
  void unwrap();           // opens it after a moment
  void takeAway();         // lets it sink away unopened
  void cheer();            // lets stars fly out from behind the thing
  Callback<Point> opened;  // gets the place on the stage when the lid flies off
  Rectangle ownBounds() const override { return {}; }

 protected:
  void build() override;

 private:
  void open();
  void reveal(bool isOpen);

  DisplayPtr thing_;
  SpritePtr holder_;  // holds the thing, whose foot is at its origin
  std::shared_ptr<Sunburst> rays_;
  ImagePtr flash_;  // hides what is behind the open box
  std::shared_ptr<GiftBox> present_;
  std::shared_ptr<DelayedCall> opening_;
};

}  // namespace quorbel
