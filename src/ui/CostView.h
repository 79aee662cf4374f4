#pragma once

#include "stage/Sprite.h"
#include "stage/TextField.h"
#include "ui/Pictures.h"
#include "ui/buttons/Button.h"

namespace quorbel {

// The badge with a cost in credits, up to four digits; a longer text changes nothing.
class CostView : public Sprite {
 public:
  explicit CostView(const char* badge = "cost_bg") : background_(picture(badge)) {}
  static std::shared_ptr<CostView> on(Button& button);  // at its lower right corner
  const std::string& text() const { return label_->text(); }
  void text(const std::string& v);
  double width() const override { return background_->width() * scaleX(); }
  double height() const override { return background_->height() * scaleY(); }
  using Sprite::height;
  using Sprite::width;

 protected:
  void build() override;

 private:
  ImagePtr background_;
  TextFieldPtr label_;
};

}  // namespace quorbel
