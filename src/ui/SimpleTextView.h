/*
 * Puts a self-scaling label over a picture and takes the label's size from it; both exist from
 * construction on, so the text can be changed before build() runs.
 */
#pragma once

#include "stage/Sprite.h"
#include "stage/TextField.h"
#include "ui/Pictures.h"

namespace quorbel {

// A text over a picture of the same size.
class SimpleTextView : public Sprite {
 public:
  SimpleTextView(TexturePtr bgTexture, const std::string& text, const std::string& fontName, double fontSize,
                 std::uint32_t color)
      : background_(make<Image>(std::move(bgTexture))),
        label_(
            make<TextField>(background_->width(), background_->height(), text, fontName, fontSize, color)) {}

  void text(const std::string& v) { label_->text(v); }

 protected:
  void build() override {
    label_->autoScale(true);
    addChild(background_);
    addChild(label_);
  }

 private:
  // Must stay declared before label_, whose initializer reads its width and height.
  ImagePtr background_;
  TextFieldPtr label_;
};

}  // namespace quorbel
