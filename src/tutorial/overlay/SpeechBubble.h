#pragma once

#include "tutorial/overlay/SpeechBubbleContent.h"
#include "tutorial/overlay/TouchSign.h"
#include "ui/Pictures.h"

namespace quorbel {

// The guide's speech bubble. She stands to the left of it. The bubble is as high as its content needs; its
// lower edge stays where it is.
class SpeechBubble : public Sprite {
 public:
  void content(const std::shared_ptr<SpeechBubbleContent>& v);  // `v` must have its text already
  void bgWidth(double v);
  void invite(bool anyTouch) { sign_->invite(anyTouch); }

 protected:
  void build() override;

 private:
  void layout();

  NineImagePtr background_;
  double highest_ = 0;  // the height of its picture, in design points
  std::shared_ptr<SpeechBubbleContent> content_;
  std::shared_ptr<TouchSign> sign_;
};

}  // namespace quorbel
