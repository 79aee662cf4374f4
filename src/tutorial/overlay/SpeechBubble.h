#pragma once

#include "tutorial/overlay/SpeechBubbleContent.h"
#include "tutorial/overlay/TouchSign.h"
#include "ui/Pictures.h"

namespace quorbel {

// The bubble of the guide, who stands to its left. It holds one content at a time, and is as high as that
// needs: its foot stays where it is.
class SpeechBubble : public Sprite {
 public:
  void content(const std::shared_ptr<SpeechBubbleContent>& v);  // which has its text already
  void bgWidth(double v);
  void invite(bool anyTouch) { sign_->invite(anyTouch); }

 protected:
  void build() override;

 private:
  void layout();

  NineImagePtr background_;
  double highest_ = 0;  // design points
  std::shared_ptr<SpeechBubbleContent> content_;
  std::shared_ptr<TouchSign> sign_;
};

}  // namespace quorbel
