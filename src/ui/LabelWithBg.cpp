/*
 * Centres a text on a picture and makes it fit. Each new text starts again at the initial letter
 * size and gets its box from the paddings; fit() then shrinks the letters before it cuts
 * characters. whole_ holds the uncut text, so that setting the same one again is recognised even
 * when the label shows less.
 */
#include "ui/LabelWithBg.h"

#include <cmath>

namespace quorbel {

namespace {

// Removes one whole UTF-8 character: first its continuation bytes, then its lead byte. Of a
// two-byte "é" both go, so no broken half stays behind.
void dropLastCharacter(std::string& text) {
  while (!text.empty() && (text.back() & 0xC0) == 0x80) text.pop_back();
  if (!text.empty()) text.pop_back();
}

}  // namespace

LabelWithBg::LabelWithBg(const std::string& bgTextureName, double width, double height,
                         const std::string& text, double fontSize, std::uint32_t color,
                         const std::string& fontName, bool bold)
    : background_(picture(bgTextureName)),
      label_(make<TextField>(width, height, text, fontName, fontSize, color, bold)),
      initialSize_(fontSize) {}

void LabelWithBg::build() {
  addChild(background_);
  addChild(label_);
  label_->place((background_->width() - label_->width()) / 2, (background_->height() - label_->height()) / 2);
}

void LabelWithBg::text(const std::string& v) {
  // An empty text goes through even when whole_ is empty, because the label may still show the
  // constructor's text, which whole_ doesn't know.
  if (v == whole_ && !v.empty()) return;
  whole_ = v;
  label_->fontSize(initialSize_);
  label_->text(v);
  if (v.empty()) return;
  layout();
  if (minFontSize > -1) fit();
}

void LabelWithBg::layout() {
  label_->width(background_->width() - paddingLeft - paddingRight);
  label_->height(background_->height() - paddingTop - paddingBottom);
  label_->place((background_->width() - label_->width()) / 2, (background_->height() - label_->height()) / 2);
}

void LabelWithBg::fit() {
  label_->leading(10);
  auto tooLarge = [this] {
    const Rectangle text = label_->textBounds();
    return text.x < 0 || text.y < 0 || text.right() > std::floor(label_->width()) ||
           text.bottom() > std::floor(label_->height());
  };
  while (tooLarge() && label_->fontSize() > minFontSize) label_->fontSize(label_->fontSize() - 2);
  // The loop's last step puts the shortened text into the label, which gives tooLarge() something
  // new to measure.
  for (std::string text = whole_; tooLarge() && !text.empty(); label_->text(text)) dropLastCharacter(text);
  label_->leading(0);
}

}  // namespace quorbel
