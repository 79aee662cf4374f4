#include "tutorial/overlay/SpeechBubble.h"

#include "core/Dimension.h"

namespace quorbel {

namespace {
constexpr double LEFT = 74, RIGHT = 26, TOP = 12, HEIGHT = 206;  // what is kept free, and what stands between
}

void SpeechBubble::build() {
  background_ = panel("speechbubble");
  background_->width(background_->layoutWidth());
  background_->scale(Dimension::relativeScale());
  addChild(background_);
}

void SpeechBubble::bgWidth(double v) {
  background_->width(v / Dimension::relativeScale());
  if (content_) content_->layout(room());
}

Rectangle SpeechBubble::room() const {
  const double scale = Dimension::relativeScale();
  return {LEFT * scale, TOP * scale, (background_->layoutWidth() - LEFT - RIGHT) * scale, HEIGHT * scale};
}

void SpeechBubble::content(const std::shared_ptr<SpeechBubbleContent>& v) {
  if (content_ == v) return;
  if (content_) removeChild(content_);
  content_ = v;
  addChild(content_);
  content_->layout(room());
}

}  // namespace quorbel
