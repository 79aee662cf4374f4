#include "play/question/TrayLid.h"

#include <algorithm>

#include "stage/Stage.h"
#include "stage/Tween.h"

namespace quorbel {

void TrayLid::open() {
  Stage::current()->clock()->removeTweens(this);
  show(0);
}

void TrayLid::close(double delay) {
  constexpr double SECONDS = 0.5;
  open();
  texture(textureNamed("header_bg_white"));
  sizeToTexture();
  scaleX(header_->scaleX());
  scaleY(header_->scaleY());
  place(header_->x(), header_->y());
  if (delay <= 0) return show(1);
  auto slide = Stage::current()->clock()->tween(this, SECONDS);
  slide->delay(delay).value(0, 1, [this](double way) { show(way); });
}

// The edge comes first: both headers look alike but for that.
void TrayLid::show(double way) {
  constexpr double EDGE = 0.3;
  const double slid = std::max(way - EDGE, 0.0) / (1 - EDGE);
  visible(way > 0);
  alpha(std::min(way / EDGE, 1.0));
  header_->pivotY(slid * slid * (header_->ownBounds().height - ownBounds().height));
}

}  // namespace quorbel
