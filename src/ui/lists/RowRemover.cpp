/*
 * Runs the cross and the swiped row as a pair. show() takes hold of the row and slides both in,
 * hide() sends both back, and close() ends either at once and gives the row back in its normal
 * state. Holding a row is what makes the remover busy, and leaving_ tells the way out from the way
 * in.
 */
#include "ui/lists/RowRemover.h"

#include <algorithm>

#include "stage/Stage.h"
#include "ui/Pictures.h"

namespace quorbel {

namespace {
constexpr double HEIGHT = 100, FINGERTIP = 88, FADED = 0.2;
}

void RowRemover::build() {
  BaseButton::build();
  name("Retirer");
  auto cross = picture("cross_fiolet");
  cross->y((HEIGHT - cross->height()) / 2);
  auto area = make<Quad>(cross->width() + 10, HEIGHT);
  area->alpha(0);
  addChild(area);
  addChild(cross);
  visible(false);
}

// The touch area reaches left from the right edge by at least 88: a view 60 wide at x 540 takes
// touches from x 512 to 600.
bool RowRemover::takes(Point p) const {
  const double reach = std::max(width(), FINGERTIP);
  return busy() && Rectangle{x() + width() - reach, y(), reach, HEIGHT}.contains(p);
}

// Only its own slides are stopped: the cross may still be springing back from the finger.
void RowRemover::slide(double x, double rowX, double rowAlpha, double seconds, const char* easing) {
  stop();
  const auto& clock = Stage::current()->clock();
  slide_ = clock->tween(this, seconds, easing);
  slide_->x(x);
  // Only the way out ends in close(), so hide() must set leaving_ before it calls this.
  if (leaving_) slide_->onComplete = {this, &RowRemover::close};
  rowSlide_ = clock->tween(row_.get(), 0.1, "easeIn");
  rowSlide_->x(rowX).alpha(rowAlpha);
}

void RowRemover::stop() {
  for (const auto& tween : {slide_, rowSlide_}) {
    if (tween) tween->cancel();
  }
}

void RowRemover::show(const ScrollableRowPtr& row, double top, double listWidth) {
  // A row that is still held must be given back before row_ is overwritten, or it would stay faded
  // and inactive.
  close();
  Stage::current()->clock()->removeTweens(row.get());  // it may still be coming in
  row_ = row;
  cell_ = row->data();
  row->active(false);
  listWidth_ = listWidth;
  place(listWidth, top + (row->height() - HEIGHT) / 2);
  visible(true);
  slide(listWidth - width(), ROW_X - width(), FADED, 0.2, "easeOut");
}

void RowRemover::hide() {
  if (!row_ || leaving_) return;
  leaving_ = true;
  slide(listWidth_, ROW_X, 1, 0.1, "easeIn");
}

void RowRemover::close() {
  leaving_ = false;
  visible(false);
  cell_ = nullptr;
  const auto row = std::exchange(row_, nullptr);
  if (!row) return;
  stop();
  row->x(ROW_X);
  row->alpha(1);
  row->active(true);
}

}  // namespace quorbel
