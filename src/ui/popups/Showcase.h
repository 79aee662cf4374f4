#pragma once

#include <vector>

#include "stage/Sprite.h"
#include "stage/Tween.h"
#include "ui/Pictures.h"
#include "ui/motion/PopIn.h"

namespace quorbel {

// What a popup is about: a picture before rays of light, in a golden frame with bulbs. A picture higher than
// the frame looks out of it above. Whenever it comes onto the stage the bulbs light up and the picture pops
// in.
class Showcase : public Sprite {
 public:
  static constexpr double WIDTH = 474, HEIGHT = 240;
  explicit Showcase(DisplayPtr thing, double height = HEIGHT, const char* frame = "rect_purpur",
                    double width = WIDTH)
      : thing_(std::move(thing)), width_(width), height_(height), frame_(frame) {}
  void resize(double height);                         // not while it opens
  void enlarge(double height);                        // with the picture
  void centre();                                      // the picture, after it has changed
  void stand();                                       // it: on the lower edge, not in the middle
  void withoutRays() { rays_->visible(false); }       // behind something to be read
  void lively(double seconds) { lively_ = seconds; }  // so long its lights move
  void lit() { isLit_ = true; }                       // from the first moment: it takes another one's place
  Rectangle ownBounds() const override { return {0, 0, width_, height_}; }

 protected:
  void build() override;

 private:
  void draw();
  void addLight();
  void addBulbs();
  void shine(double seconds);
  void open();

  DisplayPtr thing_;
  double width_, height_, lively_ = 1.4;
  bool stands_ = false, isLit_ = false;
  double size_ = 0;  // the scale of the picture for each point of that height
  const char* frame_;
  ImagePtr rays_;
  std::vector<ImagePtr> bulbs_;  // from the top down both sides
  const std::shared_ptr<PopIn> popIn_ = make<PopIn>();
  TweenPtr lights_;
};

}  // namespace quorbel
