#pragma once

#include "device/Value.h"
#include "stage/TextField.h"

namespace quorbel {

// The label of a button that is a picture. It is centred on the picture and moved by its margins. Its box is
// as large as the picture until setup() says otherwise, and a text that is too long gets smaller letters.
class ButtonLabel {
 public:
  ButtonLabel(const DisplayObject& picture, std::string text, const std::string& font, double size,
              std::uint32_t color, double letterSpacing = 0);

  // Properties of the text field by name, and "leftPadding", "rightPadding", "topPadding", "bottomPadding";
  // unknown ones are skipped.
  void setup(const Value& settings);
  void layout();
  const TextFieldPtr& field() const { return field_; }

 private:
  const DisplayObject& picture_;
  TextFieldPtr field_;
  bool ownWidth_ = false, ownHeight_ = false;
  int left_ = 0, right_ = 0, top_ = 0, bottom_ = 0;
};

}  // namespace quorbel
