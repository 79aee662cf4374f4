#include "tutorial/overlay/CirclePointer.h"

#include "core/Dimension.h"

namespace quorbel {

void CirclePointer::build() {
  dark_ = make<Image>(Texture::white());
  dark_->box(Dimension::stageWidth(), Dimension::stageHeight());
  dark_->color(0);
  dark_->alpha(0.4);
  spot_ = SpotFilter(Dimension::stageWidth(), Dimension::stageHeight());
  addFrameListener({this, &CirclePointer::onFrame});
}

void CirclePointer::show() {
  spot_.spotSetup(_data.target);
  spot_.start();
  dark_->filter(spot_.filter());
  addChild(dark_);
}

void CirclePointer::onFrame(double seconds) {
  if (!dark_->parent()) return;
  if (!spot_.advance(seconds)) return dark_->removeFromParent();
  dark_->filter(spot_.filter());
}

}  // namespace quorbel
