#pragma once

#include "stage/Sprite.h"
#include "stage/TextField.h"

namespace quorbel {

// The text in the middle of the guide's speech bubble. It gets smaller if it doesn't fit.
class SpeechBubbleContent : public Sprite {
 public:
  virtual void text(const std::string& v) { _text->text(stressed(v)); }
  virtual void fontSize(int v) { _text->fontSize(v); }
  virtual void layout(const Rectangle& viewPort);
  // The height of the words at the width that layout() has given them.
  virtual double wordsHeight() const { return _text->textBounds().height; }

 protected:
  void build() override;
  static TextFieldPtr field();
  static std::string stressed(const std::string& text);  // returns it with the game's own words highlighted

  TextFieldPtr _text;
};

}  // namespace quorbel
