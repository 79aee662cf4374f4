#include "shop/icons/CountBubble.h"

#include <algorithm>

#include "ui/GrayscaleFilter.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr double PICTURE = 110;
// In parts of the bubble's height: the number, less from three digits on; what is beside it; its middle.
constexpr double LETTERS = 0.52, SMALLER = 0.44, SIGN = 0.8, SIDES = 0.62, MIDDLE = 0.47;
}  // namespace

void CountBubble::build() {
  bubble_ = panel("shop_redCircle", height_, height_);
  bubble_->corners(height_ / PICTURE);
  number_ = words("", styles::NUMBER.white(), 0, height_);
  number_->autoSize(AutoSize::Horizontal);
  addChildren(bubble_, number_);
}

void CountBubble::count(int value) { write(std::to_string(value), value < 100 ? LETTERS : SMALLER); }

void CountBubble::forever() { write("∞", SIGN); }

void CountBubble::write(const std::string& text, double size) {
  number_->fontSize(size * height_);
  number_->text(text);
  const double width = std::max(height_, number_->width() + SIDES * height_);
  bubble_->width(width);
  bubble_->place(-width, -height_);
  number_->place(-(width + number_->width()) / 2, -height_ + MIDDLE * height_ - number_->height() / 2);
}

void CountBubble::grey(bool v) { bubble_->filter(v ? GrayscaleFilter() : Filter()); }

}  // namespace quorbel
