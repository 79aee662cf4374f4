#pragma once

#include <algorithm>

#include "ui/AbstractProgressBar.h"
#include "ui/Pictures.h"

namespace quorbel {

// A filled bar on its track.
class ProgressBar : public AbstractProgressBar {
 public:
  struct Look {
    const char *track, *bar;
    double round;  // the height at which the ends of the pictures are half discs
  };
  static constexpr Look PLAIN{"roundRect_white_alpha05", "roundRect_white", 16};  // to be coloured
  static constexpr Look GOLDEN{"bar_track", "bar_gold", 24};                      // for a coloured background
  explicit ProgressBar(const Look& look = PLAIN) : look_(look) {}

  void setSize(double width, double height) {
    track_->width(width);
    track_->height(height);
    bar_->height(height);
    for (const auto& part : {track_, bar_}) part->corners(height / look_.round);
    layout();
    update();
  }
  std::uint32_t color() const { return bar_->color(); }
  void color(std::uint32_t rgb) {
    track_->color(rgb);
    bar_->color(rgb);
  }

 protected:
  void prepareComponents() override {
    track_ = panel(look_.track);
    bar_ = panel(look_.bar);
  }
  void addChildren() override {
    addChild(track_);
    addChild(bar_);
  }
  void layout() override { bar_->place(0, (track_->height() - bar_->height()) / 2); }
  void update() override {
    bar_->width(std::max(track_->width() * progress(), bar_->height()));  // at least a round dot
    bar_->visible(progress() > 0.05);                                     // less can't be seen
  }

 private:
  Look look_;
  NineImagePtr track_, bar_;
};

}  // namespace quorbel
