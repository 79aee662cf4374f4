#include "stage/ListView.h"

#include <algorithm>

namespace quorbel {

ListView::ListView(double width, double height, Look look, std::function<std::shared_ptr<ItemView>()> factory)
    : ScrollArea(width, height), look_(look), factory_(std::move(factory)) {
  fading_ = look.fading;
}

void ListView::build() {
  ScrollArea::build();
  content_ = make<Sprite>();
  addChild(content_);
  auto sample = factory_();
  sample->owner = this;
  sample->validate();
  itemWidth_ = sample->width();
  itemHeight_ = sample->height();
  spare_.push_back(sample);
  if (look_.tiled && itemWidth_ > 0) {
    columns_ = std::max(1, int((width() - look_.paddingSide * 2 + look_.gap) / (itemWidth_ + look_.gap)));
  }
  addTouchListener({this, &ListView::onTouch});
}

void ListView::items(std::vector<std::any> items) {
  removeAll();
  items_ = std::move(items);
  measure();
  onScrolled();
}

void ListView::head(const DisplayPtr& picture) { content_->addChild(picture); }

void ListView::expect(int items, const std::function<DisplayPtr(int)>& standIn) {
  for (const auto& former : std::exchange(standIns_, {})) former->removeFromParent(true);
  standIns_.resize(std::size_t(items));
  for (int i = 0; i < items; ++i) {
    const auto part = standIns_[std::size_t(i)] = standIn(i);
    const Point at = placeOf(i);
    part->place(at.x + part->x(), at.y + part->y());
    content_->addChild(part);
  }
  measure();
}

void ListView::append(std::any item) {
  items_.push_back(std::move(item));
  measure();
  onScrolled();
}

void ListView::removeAll() {
  for (const auto& [index, view] : views_) putAside(view);
  views_.clear();
  items_.clear();
  stopHere();
  verticalScrollPosition(0);
  measure();
  if (!selected_.empty()) selectedIndex(-1);
}

ListView::Cell ListView::cellOf(int index) const {
  const int all = std::max(count(), int(standIns_.size()));
  if (!look_.honeycomb || columns_ < 2)
    return {index / columns_, index % columns_, std::min(columns_, all - index / columns_ * columns_)};
  const int both = 2 * columns_ - 1, inBoth = index % both;  // of two rows
  const bool isShort = inBoth >= columns_;
  return {index / both * 2 + isShort, isShort ? inBoth - columns_ : inBoth, columns_ - isShort};
}

double ListView::rowHeight() const {
  constexpr double PACKED = 0.88;
  return (itemHeight_ + look_.gap) * (look_.honeycomb ? PACKED : 1);
}

Point ListView::placeOf(int index) const {
  const Cell cell = cellOf(index);
  const double used = cell.columns * (itemWidth_ + look_.gap) - look_.gap;
  return {(width() - used) / 2 + cell.column * (itemWidth_ + look_.gap),
          look_.paddingTop + cell.row * rowHeight()};
}

void ListView::measure() {
  const int all = std::max(count(), int(standIns_.size()));
  const double last = all > 0 ? placeOf(all - 1).y + itemHeight_ + look_.gap : look_.paddingTop;
  maximum_ = std::max(0.0, last + look_.paddingBottom - height());
}

void ListView::onScrolled() {
  const double scrolled = verticalScrollPosition();
  content_->y(-scrolled);
  const auto topOf = [&](int index) { return placeOf(index).y - scrolled; };
  const auto isSeen = [&](int index) {
    return !look_.isVirtual || (topOf(index) < height() && topOf(index) + itemHeight_ > 0);
  };
  std::erase_if(views_, [&](const auto& shown) {
    if (isSeen(shown.first)) return false;
    putAside(shown.second);
    return true;
  });
  const double row = itemHeight_ + look_.gap;
  const int first =
      look_.isVirtual && row > 0 ? std::max(0, int((scrolled - look_.paddingTop) / row) * columns_) : 0;
  for (int i = first; i < count(); ++i) {
    if (look_.isVirtual && topOf(i) >= height()) break;
    if (!isSeen(i)) continue;  // only the gap after it is
    if (const auto known = views_.find(i); known != views_.end())
      known->second->place(placeOf(i).x, placeOf(i).y);  // its row may have become longer
    else
      show(i);
  }
}

void ListView::show(int index) {
  if (spare_.empty()) spare_.push_back(factory_());
  const auto view = views_[index] = spare_.back();
  spare_.pop_back();
  view->index = index;
  view->owner = this;
  view->data(items_[std::size_t(index)]);
  view->isEnabled(true);
  view->isSelected(isChosen(index));
  view->validate();
  view->place(placeOf(index).x, placeOf(index).y);
  content_->addChild(view);
}

void ListView::putAside(const std::shared_ptr<ItemView>& view) {
  view->removeFromParent();
  spare_.push_back(view);
}

void ListView::selectedIndex(int index) {
  selectedItems(index >= 0 && index < count() ? std::vector{index} : std::vector<int>{});
}

void ListView::selectedItems(std::vector<int> indices) {
  selected_ = std::move(indices);
  for (auto& [index, view] : views_) view->isSelected(isChosen(index));
  dispatchEvent(CHANGE);
}

void ListView::select(int index) {
  if (look_.selection == Selection::Single) return selectedIndex(index);
  if (look_.selection != Selection::Multiple) return;
  const bool was = std::erase(selected_, index) > 0;
  if (!was) selected_.push_back(index);
  views_.at(index)->isSelected(!was);
  dispatchEvent(CHANGE);
}

void ListView::onTouch(const Touch& touch) {
  if (touch.phase != TouchPhase::Ended || !isTap()) return;
  for (const auto& [index, view] : views_) {
    if (touch.isOn(*view)) return select(index);
  }
}

}  // namespace quorbel
