/*
 * Fits the guide's bubble around its words. A new width and new content both end in layout(),
 * which measures the words, then sets the background's height and places words and sign. Sizes of
 * the background are in design points; positions in the bubble are multiplied by the relative
 * scale.
 */
#include "tutorial/overlay/SpeechBubble.h"

#include <algorithm>

#include "core/Dimension.h"

namespace quorbel {

namespace {
constexpr double LEFT = 84, RIGHT = 36, TOP = 12, FOOT = 44;  // what is kept free of words
constexpr double AIR = 20, LOWEST = 190;                      // above and below them; of the picture
constexpr double HIGHER = 24;                                 // than its picture, for long speeches
constexpr Point SIGN{40, 35};                                 // from the lower right corner
}  // namespace

void SpeechBubble::build() {
  background_ = panel("speechbubble");
  background_->width(background_->layoutWidth());
  background_->scale(Dimension::relativeScale());
  highest_ = background_->layoutHeight();
  sign_ = make<TouchSign>();
  sign_->scale(Dimension::relativeScale());
  addChildren(background_, sign_);
}

void SpeechBubble::bgWidth(double v) {
  background_->width(v / Dimension::relativeScale());
  layout();
}

void SpeechBubble::content(const std::shared_ptr<SpeechBubbleContent>& v) {
  // The same content may come again with a new text: then it needn't leave first.
  if (content_ && content_ != v) removeChild(content_);
  content_ = v;
  addChildAt(content_, 1);
  layout();
}

void SpeechBubble::layout() {
  const double scale = Dimension::relativeScale(), width = background_->layoutWidth();
  const auto room = [&](double height) {
    return Rectangle{LEFT * scale, (highest_ - height + TOP) * scale, (width - LEFT - RIGHT) * scale,
                     (height - TOP - FOOT) * scale};
  };
  double height = highest_;
  if (content_) {
    // Words have a height only once they have a width, so they are laid out twice: to measure
    // them, then in the final room.
    content_->layout(room(highest_));
    // Words 100 high need 100 + 40 + 12 + 44 = 196; words 60 high would need 156 and get 190.
    height = std::clamp(content_->wordsHeight() / scale + 2 * AIR + TOP + FOOT, LOWEST, highest_ + HIGHER);
    content_->layout(room(height));
  }
  background_->height(height);
  background_->y((highest_ - height) * scale);
  sign_->place((width - SIGN.x) * scale, (highest_ - SIGN.y) * scale);
}

}  // namespace quorbel
