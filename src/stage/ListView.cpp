#include "stage/ListView.h"

#include <algorithm>
#include <cmath>

#include "stage/Painter.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {
constexpr double DRAG_FROM = 20;   // points a finger moves before the list follows
constexpr double FRICTION = 0.04;  // share of the speed left after a second
constexpr double PULL_BACK = 12;   // how fast an end that was pulled too far returns
}  // namespace

ListView::ListView(double width, double height, Look look, std::function<std::shared_ptr<ItemView>()> factory)
    : width_(width), height_(height), look_(look), factory_(std::move(factory)) {}

void ListView::build() {
  content_ = make<Sprite>();
  Sprite::addChild(content_);
  clipRect(Rectangle{0, 0, width_, height_});
  auto sample = factory_();
  sample->owner = this;
  sample->validate();
  itemWidth_ = sample->width(), itemHeight_ = sample->height();
  spare_.push_back(sample);
  if (look_.tiled && itemWidth_ > 0) {
    columns_ = std::max(1, int((width_ - look_.paddingSide * 2 + look_.gap) / (itemWidth_ + look_.gap)));
  }
  addTouchListener({this, &ListView::onTouch});
}

void ListView::items(std::vector<std::any> items) {
  removeAll();
  items_ = std::move(items);
  show();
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
}

void ListView::append(std::any item) {
  items_.push_back(std::move(item));
  show();
}

void ListView::removeAll() {
  for (auto& [index, view] : views_) {
    view->removeFromParent();
    spare_.push_back(view);
  }
  views_.clear();
  items_.clear();
  stayHere();
  scroll_ = 0;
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
  return {(width_ - used) / 2 + cell.column * (itemWidth_ + look_.gap),
          look_.paddingTop + cell.row * rowHeight()};
}

double ListView::mostScroll() const {
  const int all = std::max(count(), int(standIns_.size()));
  const double last = all > 0 ? placeOf(all - 1).y + itemHeight_ + look_.gap : look_.paddingTop;
  return std::max(0.0, last + look_.paddingBottom - height_);
}

void ListView::show() {
  content_->y(-scroll_);
  auto seen = [&](int index) {
    const double top = placeOf(index).y - scroll_;
    return !look_.isVirtual || (top < height_ && top + itemHeight_ > 0);
  };
  for (auto view = views_.begin(); view != views_.end();) {
    if (seen(view->first)) {
      ++view;
      continue;
    }
    view->second->removeFromParent();
    spare_.push_back(view->second);
    view = views_.erase(view);
  }
  const double row = itemHeight_ + look_.gap;
  const int first =
      look_.isVirtual && row > 0 ? std::max(0, int((scroll_ - look_.paddingTop) / row) * columns_) : 0;
  for (int i = first; i < count() && seen(i); ++i) {
    if (const auto known = views_.find(i); known != views_.end()) {
      known->second->place(placeOf(i).x, placeOf(i).y);  // its row may have become longer
      continue;
    }
    std::shared_ptr<ItemView> view;
    if (spare_.empty()) {
      view = factory_();
    } else {
      view = spare_.back();
      spare_.pop_back();
    }
    views_[i] = view;
    view->index = i;
    view->owner = this;
    view->data(items_[std::size_t(i)]);
    view->isEnabled(true);
    view->isSelected(isChosen(i));
    view->validate();
    view->place(placeOf(i).x, placeOf(i).y);
    content_->addChild(view);
  }
}

void ListView::selectedIndex(int index) {
  selectedItems(index >= 0 && index < count() ? std::vector{index} : std::vector<int>{});
}

void ListView::selectedItems(std::vector<int> indices) {
  selected_ = std::move(indices);
  for (auto& [index, view] : views_) view->isSelected(isChosen(index));
  dispatchEvent("change");
}

void ListView::select(int index) {
  if (look_.selection == Selection::Single) return selectedIndex(index);
  if (look_.selection != Selection::Multiple) return;
  const bool was = std::erase(selected_, index) > 0;
  if (!was) selected_.push_back(index);
  views_.at(index)->isSelected(!was);
  dispatchEvent("change");
}

void ListView::verticalScrollPosition(double v) {
  scroll_ = std::clamp(v, 0.0, mostScroll());
  show();
}

void ListView::glideTo(double scroll, double delay) {
  constexpr double SHORTEST = 0.8, LONGEST = 1.8, SPEED = 3000;  // seconds, points a second
  if (held_) return;
  stayHere();
  const double to = std::clamp(scroll, 0.0, mostScroll());
  glide_ = make<Tween>(this, std::clamp(std::fabs(to - scroll_) / SPEED, SHORTEST, LONGEST), "easeInOut");
  glide_->delay(delay).value([this] { return scroll_; }, [this](double v) { verticalScrollPosition(v); }, to);
  Stage::current()->clock()->add(glide_);
}

void ListView::stayHere() {
  speed_ = 0;
  if (const auto glide = std::exchange(glide_, nullptr)) glide->cancel();
}

bool ListView::turnWheel(double notches) {
  stayHere();
  verticalScrollPosition(scroll_ + notches * NOTCH * height_);
  return true;
}

DisplayObject* ListView::hitTest(Point p) {
  if (!visible() || !touchable() || !ownBounds().contains(p)) return nullptr;
  auto* hit = Sprite::hitTest(p);
  return hit ? hit : this;
}

void ListView::render(Painter& painter) {
  painter.fade(FadingEnds::of(height_, scroll_, below(), look_.fading));
  Sprite::render(painter);
}

void ListView::onTouch(const Touch& touch) {
  const double dy = touch.in(*this).y - touch.previousIn(*this).y;
  if (touch.phase == TouchPhase::Began) {
    held_ = true;
    dragged_ = speed_ != 0;  // it only stops the list: no item is tapped
    startY_ = touch.in(*this).y;
    stayHere();
    addFrameListener({this, &ListView::onFrame});
  } else if (touch.phase == TouchPhase::Moved) {
    if (!dragged_ && std::fabs(touch.in(*this).y - startY_) < DRAG_FROM) return;
    dragged_ = true;
    stage()->takeTouch(*this);
    const bool beyond = scroll_ < 0 || scroll_ > mostScroll();
    scroll_ -= beyond ? dy / 2 : dy;
    speed_ = speed_ * 0.5 - dy * 60 * 0.5;
    show();
  } else {
    held_ = false;
    if (dragged_) return;
    for (const auto& [index, view] : views_) {
      if (touch.isOn(*view)) return select(index);
    }
  }
}

void ListView::onFrame(double seconds) {
  if (held_) return;
  const double end = std::clamp(scroll_, 0.0, mostScroll());
  if (scroll_ != end) {
    speed_ = 0;
    scroll_ += (end - scroll_) * std::min(1.0, seconds * PULL_BACK);
    if (std::fabs(scroll_ - end) < 0.5) scroll_ = end;
  } else {
    scroll_ += speed_ * seconds;
    speed_ *= std::pow(FRICTION, seconds);
    if (std::fabs(speed_) < 5) speed_ = 0;
  }
  show();
  if (speed_ == 0 && scroll_ == std::clamp(scroll_, 0.0, mostScroll())) {
    removeFrameListener({this, &ListView::onFrame});
  }
}

}  // namespace quorbel
