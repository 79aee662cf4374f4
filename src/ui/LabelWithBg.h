#pragma once

#include "stage/Sprite.h"
#include "stage/TextField.h"
#include "ui/Pictures.h"
#include "ui/layout/TextStyle.h"

namespace quorbel {

// A text on a picture. Once `minFontSize` is set, a text that is too long gets smaller letters, down to that
// size, and then loses its end.
class LabelWithBg : public Sprite {
 public:
  LabelWithBg(const std::string& bgTextureName, double width, double height, const std::string& text,
              double fontSize = 12, std::uint32_t color = 0,
              const std::string& fontName = styles::BUTTON.font, bool bold = false);

  const std::string& text() const { return label_->text(); }  // as it is shown
  void text(const std::string& v);
  TextField& label() { return *label_; }

  int minFontSize = -1;
  double paddingLeft = 0, paddingRight = 0, paddingTop = 0, paddingBottom = 0;  // used from the next text on

 protected:
  void build() override;

 private:
  void layout();
  void fit();

  ImagePtr background_;
  TextFieldPtr label_;
  double initialSize_;
  std::string whole_;  // the last text set, before anything was cut
};

}  // namespace quorbel
