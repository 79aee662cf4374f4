#pragma once

#include "core/Dimension.h"
#include "stage/TextField.h"
#include "ui/Pictures.h"
#include "ui/buttons/BaseButton.h"
#include "ui/motion/PassingLight.h"

namespace quorbel {

// The wide button with an icon and a white text, over which a light passes now and then. `scale` is the scale
// of icon and text; popups pass 1, as they are scaled as a whole.
class IconAndTextButton : public BaseButton {
 public:
  IconAndTextButton(std::string iconTextureName, std::string bgTextureName, std::string text,
                    double fontSize = 36, double scale = Dimension::relativeScale());

  void text(const std::string& v);
  // For buttons below each other: places the middle of the icon and the beginning of the text at these
  // distances from the left edge.
  void alignLeft(double icon, double text);
  double width() const override { return width_ * scaleX(); }
  double height() const override { return height_ * scaleY(); }
  void width(double v) override;
  void height(double v) override;

 protected:
  void build() override;
  virtual void layout();

 private:
  double fontSize_, width_ = 527, height_ = 117;
  double iconAt_ = 0, textAt_ = 0;  // 0: icon and text stand in the middle
  NineImagePtr background_;
  ImagePtr icon_, hotspot_;
  TextFieldPtr label_;
  std::shared_ptr<PassingLight> light_;
};

}  // namespace quorbel
