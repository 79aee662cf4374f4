/*
 * Fits a plate to a name. build() makes both parts at their widest; text() settles the letters
 * first, then measures them for the plate's width and the pivot.
 */
#include "ui/NamePlate.h"

#include <algorithm>

#include "core/TextUtils.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr double HEIGHT = 78, NARROWEST = 250, WIDEST = 480, EDGE = 26;
constexpr double SMALLEST = 0.6;  // of the letters: of a longer name as many as fit
}  // namespace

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
  // whole_ outlasts an empty name, so the same name coming back only has to be shown.
  if (name.empty() || name == whole_) return;
  whole_ = name;
  name_->fontSize(letters_);
  name_->autoScale(true);
  name_->wordWrap(true);
  name_->text(name);
  // Letters of 36 may shrink to 21.6; a name that needs less goes on one line at that size.
  if (name_->usedSize() < SMALLEST * letters_) {
    name_->autoScale(false);
    name_->wordWrap(false);
    name_->fontSize(SMALLEST * letters_);
    TextUtils::restrictTF(*name_);
  }
  // A text 300 wide makes a plate of 352, one of 100 the narrowest, 250.
  const double width = std::clamp(name_->textBounds().width + 2 * EDGE, NARROWEST, WIDEST);
  plate_->width(width);
  name_->x((width - name_->boxWidth()) / 2);
  pivotX(width / 2);
}

}  // namespace quorbel
