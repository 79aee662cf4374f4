#include "ui/layout/Stack.h"

#include <algorithm>

namespace quorbel {

Rectangle Stack::ownBounds() const {
  const Rectangle parts = Sprite::ownBounds();
  return {0, 0, std::max(room_.x, parts.right()), std::max(room_.y, parts.bottom())};
}

double Stack::used() const {
  double used = 0;
  for (const Item& item : items_)
    if (item.part && item.part->visible()) used += along(*item.part) + (used > 0 ? item.gap : 0);
  return used;
}

double Stack::spare() const { return std::max((down_ ? room_.y : room_.x) - used(), 0.0); }

void Stack::arrange() {
  double weights = 0, widest = down_ ? room_.x : room_.y;
  for (const Item& item : items_) {
    weights += item.weight;
    if (!item.part || !item.part->visible()) continue;
    if (auto* inner = dynamic_cast<Stack*>(item.part)) inner->arrange();
    widest = std::max(widest, across(*item.part));
  }
  const double each = weights > 0 ? spare() / weights : 0;
  double at = 0;
  bool first = true;
  for (const Item& item : items_) {
    at += item.weight * each;
    if (!item.part || !item.part->visible()) continue;
    if (!std::exchange(first, false)) at += item.gap;
    const double middle = (widest - across(*item.part)) / 2;
    // Some parts stand on their middle: what counts is where their bounds begin.
    const Rectangle now = item.part->bounds(this);
    item.part->place(item.part->x() - now.x + (down_ ? middle : at),
                     item.part->y() - now.y + (down_ ? at : middle));
    at += along(*item.part);
  }
}

}  // namespace quorbel
