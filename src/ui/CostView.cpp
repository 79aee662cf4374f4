/*
 * Fits a short cost into a badge: the length of the text picks the letters' size and a small
 * downward shift from LOOKS. on() hangs a finished badge on a button.
 */
#include "ui/CostView.h"

#include "core/Constants.h"
#include "stage/LastTap.h"
#include "ui/layout/TextStyle.h"

namespace quorbel {

namespace {

constexpr double LEFT = 3, BOX_HEIGHT = 46;
constexpr struct {
  double fontSize, lower;
} LOOKS[] = {{40, 0}, {28, 0}, {20, 1}, {16, 1}};  // by the number of digits

}  // namespace

std::shared_ptr<CostView> CostView::on(Button& button) {
  auto made = make<CostView>();
  made->touchable(false);
  // A fifth of the badge juts out over the button's right and lower edges.
  made->place(button.width() - 0.8 * made->width(), button.height() - 0.8 * made->height());
  button.addChild(made);
  LastTap::inst().costs(button);
  return made;
}

void CostView::build() {
  label_ = make<TextField>(52, 60, "", styles::NUMBER.font, 60, styles::NUMBER.color);
  label_->padding(6, 0);
  label_->autoScale(true);
  label_->wordWrap(false);
  label_->bevel(0xD064FF, Constants::COLOR_LILAC, 1);
  label_->glow({0xF4F0F8, 1, 2.5, 6});
  addChild(background_);
  addChild(label_);
  text("6");
}

void CostView::text(const std::string& v) {
  // A text of another length leaves the old one standing, as it would index outside LOOKS. With
  // "12" the look is LOOKS[1]: size 28, no shift.
  if (v.empty() || v.size() > std::size(LOOKS)) return;
  const auto& look = LOOKS[v.size() - 1];
  label_->fontSize(look.fontSize);
  label_->text(v);
  label_->place(LEFT, (BOX_HEIGHT - label_->height()) / 2 + look.lower);
}

}  // namespace quorbel
