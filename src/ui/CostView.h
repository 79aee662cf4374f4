#pragma once

#include "stage/Sprite.h"
#include "stage/TextField.h"
#include "ui/Pictures.h"
#include "ui/buttons/Button.h"

namespace quorbel {

// The badge that shows what something costs in credits. It ignores a text of more than four characters.
class CostView : public Sprite {
 public:
  explicit CostView(const char* badge = "cost_bg") : background_(picture(badge)) {}
  static std::shared_ptr<CostView> on(Button& button);  // puts it on the lower right corner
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
