#include "tutorial/overlay/SpeechBubbleContent.h"

#include "ui/layout/Parts.h"

namespace quorbel {

TextFieldPtr SpeechBubbleContent::field() { return words("", styles::TEXT.sized(40), 0, 0); }

void SpeechBubbleContent::build() {
  touchable(false);
  _text = field();
  addChild(_text);
}

void SpeechBubbleContent::layout(const Rectangle& viewPort) {
  _text->width(viewPort.width);
  _text->height(viewPort.height);
  place(viewPort.x, viewPort.y);
}

}  // namespace quorbel
