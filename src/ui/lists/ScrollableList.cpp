/*
 * Shows a long list with few row objects and ties the swipe cross to them. Setting, adding and
 * removing items go through itemsChanged(), which closes the cross, works out the scroll range and
 * tells the owner. The rows are filled and placed separately in onScrolled(), at once or, after an
 * insertion, by refreshSoon(). The finger hooks decide whether a touch scrolls, opens the cross,
 * dismisses it or asks the owner for a removal.
 */
#include "ui/lists/ScrollableList.h"

#include <algorithm>
#include <cmath>

#include "stage/Stage.h"
#include "ui/lists/slideIn.h"

namespace quorbel {

namespace {
constexpr double REFRESH = 0.08, DOUBLE_TAP = 0.3;  // seconds
}

void ScrollableList::build() {
  ScrollArea::build();
  remover_ = make<RowRemover>();
  addChild(remover_);
  addFrameListener({this, &ScrollableList::refreshSoon});
  addEventListener(ADDED_TO_STAGE, {this, [this] { activate(); }});
  addEventListener(REMOVED_FROM_STAGE, {this, [this] { deactivate(); }});
}

void ScrollableList::height(double v) {
  ScrollArea::height(v);
  // One more than fills the height, as rows can be cut off at both ends: a height of 500 with a
  // pitch of 120 needs 5 + 1. Rows are only added here, so a lower list keeps its spare ones.
  const auto needed = std::size_t(std::ceil(v / pitch())) + 1;
  while (rows_.size() < needed) {
    const auto row = makeRow_();
    row->width(width() - 2 * RowRemover::ROW_X);
    row->height(_rendererHeight);
    row->rendererNum(int(rows_.size()));
    row->x(RowRemover::ROW_X);
    rows_.push_back(row);
    addChild(row);
  }
  onScrolled();
}

void ScrollableList::width(double v) {
  ScrollArea::width(v);
  for (const auto& row : rows_) row->width(v - 2 * RowRemover::ROW_X);
  if (rows_.empty()) return;
  // Rows that grow with their width set the height of all.
  if (const int own = int(rows_[0]->height()); own > 0) _rendererHeight = own;
  height(height());
}

// Row object k shows the items k, k + n, k + 2n...: a step down moves the topmost to the bottom.
void ScrollableList::onScrolled() {
  // With 6 rows, a pitch of 120 and a position of 250, item 2 comes first, and items 2 to 7 use
  // the row objects 2, 3, 4, 5, 0 and 1. The position is negative while the list is pulled down
  // past its top, hence the 0.
  const int count = int(rows_.size()), first = std::max(int(verticalScrollPosition() / pitch()), 0);
  for (int item = first; item < first + count; ++item) {
    const auto& row = rows_[std::size_t(item % count)];
    row->y(topOf(item) + (item >= closingItem_ ? gap_ : 0));
    const bool shown = item < int(items_.size());
    if (shown) row->data(items_[std::size_t(item)]);
    row->visible(shown);
  }
}

void ScrollableList::itemsChanged() {
  // The swiped row may be about to show another item, so it is given back first.
  remover_->close();
  // With nothing kept free above or below, 10 rows of 120 in a height of 500 can scroll by 700. A
  // list that fits gets 0.
  maximum_ = std::max(_above + rowsHeight() + _below - height(), 0.0);
  dispatchEvent(ScrollerEvent::ITEMS_CHANGED);
}

void ScrollableList::data(std::vector<ScrollableDataPtr> cells) {
  items_ = std::move(cells);
  itemsChanged();
  finishScrollingVertically();
  onScrolled();
}

void ScrollableList::addNewItemToIndex(const ScrollableDataPtr& cell, int index) {
  index = std::clamp(index, 0, int(items_.size()));
  items_.insert(items_.begin() + index, cell);
  // An item put in above the top edge moves the position too, so that the rows in view stay where
  // they are: at position 300 with a pitch of 120, an insertion at index 1 makes it 420.
  if (topOf(index) < 0) grownAbove(pitch());
  itemsChanged();
  // Each insertion starts the wait again, so a quick series is drawn once, after its last.
  sinceInsertion_ = 0;
}

void ScrollableList::refreshSoon(double seconds) {
  if (!sinceInsertion_ || (*sinceInsertion_ += seconds) <= REFRESH) return;
  sinceInsertion_.reset();
  onScrolled();
}

void ScrollableList::removeItemByIndex(int index) {
  if (index < 0 || index >= int(items_.size())) return;
  items_.erase(items_.begin() + index);
  itemsChanged();
  finishScrollingVertically();
  closeGap(index);
}

void ScrollableList::closeGap(int item) {
  // There is one gap_ and one closingItem_, so only one gap can close at a time.
  if (closing_) closing_->cancel();
  closingItem_ = item;
  closing_ = Stage::current()->clock()->tween(this, CLOSING, "easeOut");
  const auto close = [this](double gap) {
    gap_ = gap;
    onScrolled();
  };
  closing_->value([this] { return double(pitch()); }, close, 0);
  // Keeps the following rows where they stood before the removal, so that they don't jump up
  // before the tween moves them.
  gap_ = pitch();
  onScrolled();
}

void ScrollableList::removeItemByData(const IScrollableDataVO* item) {
  const auto found = std::find_if(items_.begin(), items_.end(),
                                  [&](const auto& cell) { return cell->data().get() == item; });
  if (found != items_.end()) removeItemByIndex(int(found - items_.begin()));
}

// Also ends a throw, so that the player sees the next items from the top.
void ScrollableList::reset() {
  throwTo(0, 0);
  data({});
}

void ScrollableList::arrive() {
  double delay = 0;
  for (const auto& row : rows_) slideIn(*row, RowRemover::ROW_X, width(), delay += AFTER_ROW_ABOVE);
}

// Rounds down, not towards 0: a touch 30 above the first row gives -1, which onSwipeLeft()
// rejects, and not item 0.
int ScrollableList::rowAt(double y) const { return int(std::floor((y - topOf(0)) / pitch())); }

// A touch beside the open cross, or on one that is already leaving, only dismisses it and doesn't
// count as a drag or tap.
bool ScrollableList::onFingerDown(Point at) {
  onRemover_ = remover_->takes(at);
  if (!remover_->busy() || (onRemover_ && !remover_->leaving())) return true;
  remover_->hide();
  return false;
}

bool ScrollableList::turnWheel(double notches) {
  if (!remover_->busy()) return ScrollArea::turnWheel(notches);
  remover_->hide();
  return true;
}

bool ScrollableList::onSwipeLeft(Point from) {
  const int item = rowAt(from.y);
  if (item < 0 || item >= int(items_.size())) return false;
  if (!rows_[std::size_t(item) % rows_.size()]->isRemovable()) return false;
  showRemovingButton(from);
  return true;
}

// The point must lie on an item: the index isn't checked here, but in onSwipeLeft().
void ScrollableList::showRemovingButton(Point at) {
  const int item = rowAt(at.y);
  childIndex(remover_, numChildren());
  remover_->show(rows_[std::size_t(item) % rows_.size()], topOf(item), width());
}

void ScrollableList::onFingerUp(Point at, double pixelsPerMS) {
  // A removal needs a touch that both begins and ends on the cross; sliding off it before letting
  // go only hides it.
  if (!std::exchange(onRemover_, false)) return throwVertically(pixelsPerMS);
  if (remover_->takes(at)) {
    // The next item comes into its place: a second tap must not mean that one.
    touchable(false);
    Stage::current()->clock()->delayCall({this, [this] { touchable(true); }}, DOUBLE_TAP);
    dispatchEvent(ScrollerRemoveEvent::REMOVE_ITEM, remover_->cell());
  } else {
    remover_->hide();
  }
  finishScrollingVertically();
}

void ScrollableList::onPulledBeyond(bool top) {
  dispatchEvent(top ? ScrollerEvent::GET_NEW : ScrollerEvent::GET_OLD);
}

void ScrollableList::dispose() {
  if (disposed()) return;
  remover_->close();
  for (const auto& cell : std::exchange(items_, {})) cell->dispose();
  ScrollArea::dispose();
}

}  // namespace quorbel
