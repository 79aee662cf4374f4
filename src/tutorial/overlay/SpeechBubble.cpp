#include "tutorial/overlay/SpeechBubble.h"

#include "core/Dimension.h"

namespace quorbel {

namespace {
constexpr double WIDTH = 410, HEIGHT = 206, LEFT = 50, BOTTOM = 9;  // of what stands in it
constexpr double WIDTH_ELSEWHERE = 0.85, LEFT_ELSEWHERE = 0.107;    // of the bubble's width
}  // namespace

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
  const double width = background_->layoutWidth() * scale, height = background_->layoutHeight() * scale;
  const bool isDesign = Dimension::isIPhone5();
  const double across = isDesign ? WIDTH * scale : WIDTH_ELSEWHERE * width;
  const double left = isDesign ? LEFT * scale : LEFT_ELSEWHERE * width;
  return {left + (width - across - left) / 2, (height - (HEIGHT + BOTTOM) * scale) / 2, across,
          HEIGHT * scale};
}

void SpeechBubble::content(const std::shared_ptr<SpeechBubbleContent>& v) {
  if (content_ == v) return;
  if (content_) removeChild(content_);
  content_ = v;
  addChild(content_);
  content_->layout(room());
}

}  // namespace quorbel
