#pragma once

#include "stage/Sprite.h"
#include "stage/TextField.h"

namespace quorbel {

// A text in the middle of the bubble, smaller where it doesn't fit.
class SpeechBubbleContent : public Sprite {
 public:
  virtual void text(const std::string& v) { _text->text(stressed(v)); }
  virtual void fontSize(int v) { _text->fontSize(v); }
  virtual void layout(const Rectangle& viewPort);
  virtual double wordsHeight() const { return _text->textBounds().height; }  // in the width it was laid out

 protected:
  void build() override;
  static TextFieldPtr field();
  static std::string stressed(const std::string& text);  // the words of the game stand out

  TextFieldPtr _text;
};

}  // namespace quorbel
