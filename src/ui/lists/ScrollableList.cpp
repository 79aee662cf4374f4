#include "ui/lists/ScrollableList.h"

#include <algorithm>
#include <cmath>

#include "stage/Stage.h"

namespace quorbel {

namespace {
constexpr double REFRESH = 0.08, DOUBLE_TAP = 0.3, CLOSING = 0.25;  // seconds
}

void ScrollableList::build() {
  ScrollArea::build();
  _remover = make<RowRemover>();
  addChild(_remover);
  addFrameListener({this, &ScrollableList::refreshSoon});
  addEventListener(ADDED_TO_STAGE, {this, [this] { activate(); }});
  addEventListener(REMOVED_FROM_STAGE, {this, [this] { deactivate(); }});
}

void ScrollableList::height(double v) {
  ScrollArea::height(v);
  const auto needed = std::size_t(std::ceil(v / pitch())) + 1;
  while (_rows.size() < needed) {
    const auto row = _makeRow();
    row->width(width() - 2 * RowRemover::ROW_X);
    row->height(_rendererHeight);
    row->rendererNum(int(_rows.size()));
    row->x(RowRemover::ROW_X);
    _rows.push_back(row);
    addChild(row);
  }
  onScrolled();
}

void ScrollableList::width(double v) {
  ScrollArea::width(v);
  for (const auto& row : _rows) row->width(v - 2 * RowRemover::ROW_X);
  if (_rows.empty()) return;
  // Rows that grow with their width set the height of all.
  if (const int own = int(_rows[0]->height()); own > 0) _rendererHeight = own;
  height(height());
}

// Row object k shows the items k, k + n, k + 2n...: a step down moves the topmost to the bottom.
void ScrollableList::onScrolled() {
  const int count = int(_rows.size()), first = std::max(int(verticalScrollPosition() / pitch()), 0);
  for (int item = first; item < first + count; ++item) {
    const auto& row = _rows[std::size_t(item % count)];
    row->y(item * pitch() - verticalScrollPosition() + (item >= _closingItem ? _gap : 0));
    const bool shown = item < int(_items.size());
    if (shown) row->data(_items[std::size_t(item)]);
    row->visible(shown);
  }
}

void ScrollableList::itemsChanged() {
  _remover->close();
  _maximum = std::max(double(_items.size()) * pitch() - height(), 0.0);
  dispatchEvent(ScrollerEvent::ITEMS_CHANGED);
}

void ScrollableList::data(std::vector<ScrollableDataPtr> cells) {
  _items = std::move(cells);
  itemsChanged();
  finishScrollingVertically();
  onScrolled();
}

void ScrollableList::addNewItemToIndex(const ScrollableDataPtr& cell, int index) {
  index = std::clamp(index, 0, int(_items.size()));
  _items.insert(_items.begin() + index, cell);
  if (index * pitch() < verticalScrollPosition()) grownAbove(pitch());
  itemsChanged();
  _sinceInsertion = 0;
}

void ScrollableList::refreshSoon(double seconds) {
  if (!_sinceInsertion || (*_sinceInsertion += seconds) <= REFRESH) return;
  _sinceInsertion.reset();
  onScrolled();
}

void ScrollableList::removeItemByIndex(int index) {
  if (index < 0 || index >= int(_items.size())) return;
  _items.erase(_items.begin() + index);
  itemsChanged();
  finishScrollingVertically();
  closeGap(index);
}

void ScrollableList::closeGap(int item) {
  if (_closing) _closing->cancel();
  _closingItem = item;
  _closing = make<Tween>(this, CLOSING, "easeOut");
  _closing->value([this] { return double(pitch()); },
                  [this](double gap) {
                    _gap = gap;
                    onScrolled();
                  },
                  0);
  Stage::current()->clock()->add(_closing);
  _gap = pitch();
  onScrolled();
}

void ScrollableList::removeItemByData(const IScrollableDataVO* item) {
  const auto found = std::find_if(_items.begin(), _items.end(),
                                  [&](const auto& cell) { return cell->data().get() == item; });
  if (found != _items.end()) removeItemByIndex(int(found - _items.begin()));
}

// What comes next is seen from its top, also after a throw.
void ScrollableList::reset() {
  throwTo(0, 0);
  data({});
}

int ScrollableList::rowAt(double y) const {
  return int(std::floor((y + verticalScrollPosition()) / pitch()));
}

bool ScrollableList::onFingerDown(Point at) {
  _onRemover = _remover->takes(at);
  if (!_remover->busy() || (_onRemover && !_remover->leaving())) return true;
  _remover->hide();
  return false;
}

bool ScrollableList::onSwipeLeft(Point from) {
  const int item = rowAt(from.y);
  if (item < 0 || item >= int(_items.size())) return false;
  if (!_rows[std::size_t(item) % _rows.size()]->isRemovable()) return false;
  showRemovingButton(from);
  return true;
}

void ScrollableList::showRemovingButton(Point at) {
  const int item = rowAt(at.y);
  childIndex(_remover, numChildren());
  _remover->show(_rows[std::size_t(item) % _rows.size()], item * pitch() - verticalScrollPosition(), width());
}

void ScrollableList::onFingerUp(Point at, double pixelsPerMS) {
  if (!std::exchange(_onRemover, false)) return throwVertically(pixelsPerMS);
  if (_remover->takes(at)) {
    // The next item comes into its place: a second tap must not mean that one.
    touchable(false);
    Stage::current()->clock()->delayCall({this, [this] { touchable(true); }}, DOUBLE_TAP);
    dispatchEvent(ScrollerRemoveEvent::REMOVE_ITEM, _remover->cell());
  } else {
    _remover->hide();
  }
  finishScrollingVertically();
}

void ScrollableList::dispose() {
  if (disposed()) return;
  _remover->close();
  for (const auto& cell : std::exchange(_items, {})) cell->dispose();
  ScrollArea::dispose();
}

}  // namespace quorbel
