#pragma once

#include <algorithm>

#include "core/ScaleAssets.h"
#include "ui/AbstractProgressBar.h"
#include "ui/Pictures.h"

namespace quorbel {

// A filled bar on a half transparent track, both in one colour; or a golden one in a dark track.
class ProgressBar : public AbstractProgressBar {
 public:
  void setSize(double width, double height) {
    track_->width(width);
    track_->height(height);
    bar_->height(height);
    for (const auto& part : {track_, bar_}) part->corners(height / round_);
    layout();
    update();
  }
  std::uint32_t color() const { return bar_->color(); }
  void color(std::uint32_t rgb) {
    track_->color(rgb);
    bar_->color(rgb);
  }
  void golden() {  // for coloured ground; before its size is set
    track_->texture(ScaleAssets::get9Texture("bar_track"));
    bar_->texture(ScaleAssets::get9Texture("bar_gold"));
    round_ = 24;
  }

 protected:
  void prepareComponents() override {
    track_ = panel("roundRect_white_alpha05");
    bar_ = panel("roundRect_white");
  }
  void addChildren() override {
    addChild(track_);
    addChild(bar_);
  }
  void layout() override { bar_->place(0, (track_->height() - bar_->height()) / 2); }
  void update() override {
    bar_->width(std::max(track_->width() * progress(), bar_->height()));  // at least a round dot
    bar_->visible(progress() > 0.05);                                     // a trace is nothing yet
  }

 private:
  double round_ = 16;  // as high as the picture its ends are half discs
  NineImagePtr track_, bar_;
};

}  // namespace quorbel
