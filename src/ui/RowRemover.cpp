/*
 * Slides a button in at the right edge of a list while the chosen row moves left and fades, then
 * puts both back. It serves one row at a time, so show() first closes the one before. hide()
 * animates the way back and ends in close(), which also resets everything at once when called
 * directly.
 */
#include "ui/RowRemover.h"

#include <algorithm>

#include "stage/Stage.h"
#include "ui/Pictures.h"

namespace quorbel {

namespace {
constexpr double HEIGHT = 100, FINGERTIP = 88, FADED = 0.2;
}

void RowRemover::build() {
  BaseButton::build();
  auto cross = picture("cross_fiolet");
  cross->y((HEIGHT - cross->height()) / 2);
  auto area = make<Quad>(cross->width() + 10, HEIGHT);
  area->alpha(0);
  addChild(area);
  addChild(cross);
  visible(false);
}

bool RowRemover::takes(Point p) const {
  const double reach = std::max(width(), FINGERTIP);
  // The reach is measured leftwards from the right edge: a button 60 wide at x 500 takes touches
  // from 472 to 560.
  return busy() && Rectangle{x() + width() - reach, y(), reach, HEIGHT}.contains(p);
}

void RowRemover::move(DisplayObject& object, double x, double alpha, double seconds, const char* easing) {
  const auto& clock = Stage::current()->clock();
  clock->removeTweens(&object);
  auto tween = make<Tween>(&object, seconds, easing);
  tween->x(x).alpha(alpha);
  if (&object == this && leaving_) tween->onComplete = {this, &RowRemover::close};
  clock->add(tween);
}

void RowRemover::show(const ScrollableRowPtr& row, double top, double listWidth) {
  close();
  row_ = row;
  cell_ = row->data();
  row->active(false);
  listWidth_ = listWidth;
  place(listWidth, top);
  visible(true);
  move(*this, listWidth - width(), 1, 0.2, "easeOut");
  move(*row, ROW_X - width(), FADED, 0.1, "easeIn");
}

void RowRemover::hide() {
  if (!row_ || leaving_) return;
  // Set before move(), which hangs close() on the button's tween only while this is true.
  leaving_ = true;
  move(*this, listWidth_, 1, 0.1, "easeIn");
  move(*row_, ROW_X, 1, 0.1, "easeIn");
}

void RowRemover::close() {
  leaving_ = false;
  visible(false);
  cell_ = nullptr;
  const auto row = std::exchange(row_, nullptr);
  if (!row) return;
  // Unfinished tweens would go on moving and fading the row after it is restored below.
  for (const Object* moved : {static_cast<const Object*>(this), static_cast<const Object*>(row.get())})
    Stage::current()->clock()->removeTweens(moved);
  row->x(ROW_X);
  row->alpha(1);
  row->active(true);
}

}  // namespace quorbel
