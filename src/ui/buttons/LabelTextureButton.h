/*
 * Puts a ButtonLabel on the picture that the base class keeps in _btnView; the base is constructed
 * first, so the label can take its first size from the picture.
 */
#pragma once

#include "ui/buttons/ButtonLabel.h"
#include "ui/buttons/TextureButton.h"

namespace quorbel {

// A button that is one picture with a text on it.
class LabelTextureButton : public TextureButton {
 public:
  LabelTextureButton(TexturePtr texture, const std::string& text, const std::string& fontFamily = "",
                     double fontSize = 32, std::uint32_t fontColor = 0xFFFFFF)
      : TextureButton(std::move(texture)), label_(*_btnView, text, fontFamily, fontSize, fontColor) {}

  void labelsetup(const Value& settings) { label_.setup(settings); }

 protected:
  void build() override {
    TextureButton::build();
    // Follows the base's build() so that the text lies above the picture.
    addChild(label_.field());
    label_.layout();
  }

 private:
  ButtonLabel label_;
};

}  // namespace quorbel
