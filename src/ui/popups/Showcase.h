#pragma once

#include <vector>

#include "stage/Sprite.h"
#include "stage/Tween.h"
#include "ui/Pictures.h"
#include "ui/motion/PopIn.h"

namespace quorbel {

// The picture that shows what a popup is about, with rays of light behind it, in a golden frame with bulbs. A
// picture that is higher than the frame sticks out of it at the top. Whenever the showcase comes onto the
// stage, the bulbs light up and the picture pops in.
class Showcase : public Sprite {
 public:
  static constexpr double WIDTH = 474, HEIGHT = 240;
  explicit Showcase(DisplayPtr thing, double height = HEIGHT, const char* frame = "rect_purpur",
                    double width = WIDTH)
      : thing_(std::move(thing)), width_(width), height_(height), frame_(frame) {}
  void resize(double height);                         // not while the picture pops in
  void enlarge(double height);                        // resizes the picture with the frame
  void centre();                                      // to be called after the picture has changed
  void stand();                                       // puts the picture on the lower edge, not in the middle
  void withoutRays() { rays_->visible(false); }       // for a picture with something to read
  void lively(double seconds) { lively_ = seconds; }  // how long the lights move
  // Switches the lights on from the first moment, for a showcase that takes the place of another one.
  void lit() { isLit_ = true; }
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
  double size_ = 0;  // the scale of the picture for each point of the frame's height
  const char* frame_;
  ImagePtr rays_;
  std::vector<ImagePtr> bulbs_;  // from the top and the bottom to the sides
  const std::shared_ptr<PopIn> popIn_ = make<PopIn>();
  TweenPtr lights_;
};

}  // namespace quorbel
