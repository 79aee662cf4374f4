#pragma once

#include "tutorial/overlay/SpeechBubbleContent.h"
#include "ui/Pictures.h"

namespace quorbel {

// The bubble of the guide, who stands to its left. It holds one content at a time.
class SpeechBubble : public Sprite {
 public:
  void content(const std::shared_ptr<SpeechBubbleContent>& v);  // which has its text already
  void bgWidth(double v);

 protected:
  void build() override;

 private:
  Rectangle room() const;

  NineImagePtr background_;
  std::shared_ptr<SpeechBubbleContent> content_;
};

}  // namespace quorbel
