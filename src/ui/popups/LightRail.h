/*
 * Draws a rail as two coloured quads with a row of bulbs on top, once in build(). After that
 * shine() only sets the alpha of each bulb from its index and the time, so the caller has to keep
 * calling it to make the light run.
 */
#pragma once

#include <vector>

#include "stage/Quad.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"
#include "ui/motion/chasingLight.h"

namespace quorbel {

// A golden rail with bulbs, along which light runs. `scale` is that of rail and bulbs.
class LightRail : public Sprite {
 public:
  static constexpr double HEIGHT = 30;
  LightRail(double width, double scale) : width_(width), scale_(scale) {}

  void shine(double seconds) {
    for (std::size_t i = 0; i < bulbs_.size(); ++i) bulbs_[i]->alpha(chasingLight(i, seconds));
  }

 protected:
  void build() override {
    constexpr double EDGE = 6, APART = 31;
    const auto edge = make<Quad>(width_, HEIGHT * scale_, 0xA8660A);
    const auto face = make<Quad>(width_, (HEIGHT - EDGE) * scale_, 0xF0A31A);
    for (const auto corner : {Quad::TopLeft, Quad::TopRight}) face->corner(corner, 0xFFF0A6);
    addChildren(edge, face);
    // The first bulb stands half a step from the left end: at width 100 and scale 1 they are at
    // 15.5, 46.5 and 77.5.
    for (double x = APART * scale_ / 2; x < width_; x += APART * scale_) {
      bulbs_.push_back(picture("frame_bulb", scale_));
      bulbs_.back()->centrePivot();
      bulbs_.back()->place(x, face->height() / 2);
      addChild(bulbs_.back());
    }
  }

 private:
  double width_, scale_;
  std::vector<ImagePtr> bulbs_;
};

}  // namespace quorbel
