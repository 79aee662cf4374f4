#include "ui/NamePlate.h"

#include <algorithm>

#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr double HEIGHT = 78, NARROWEST = 250, WIDEST = 480, EDGE = 26;
}

void NamePlate::build() {
  touchable(false);
  visible(false);
  plate_ = panel(PICTURE, WIDEST, HEIGHT);
  name_ = words("", STYLE.sized(letters_), WIDEST - 2 * EDGE, HEIGHT - 8);
  addChildren(plate_, name_);
  pivotY(HEIGHT);
}

void NamePlate::text(const std::string& name) {
  visible(!name.empty());
  if (name.empty() || name == name_->text()) return;
  name_->text(name);
  const double width = std::clamp(name_->textBounds().width + 2 * EDGE, NARROWEST, WIDEST);
  plate_->width(width);
  name_->x((width - name_->boxWidth()) / 2);
  pivotX(width / 2);
}

}  // namespace quorbel
