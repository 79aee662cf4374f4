#include "ui/layout/Stack.h"

#include <algorithm>

namespace quorbel {

Rectangle Stack::ownBounds() const {
  const Rectangle parts = Sprite::ownBounds();
  return {0, 0, std::max(room_.x, parts.right()), std::max(room_.y, parts.bottom())};
}

void Stack::arrange() {
  double used = 0, weights = 0, widest = down_ ? room_.x : room_.y;
  for (const Item& item : items_) {
    weights += item.weight;
    if (!item.part || !item.part->visible()) continue;
    if (auto* inner = dynamic_cast<Stack*>(item.part)) inner->arrange();
    used += along(*item.part) + (used > 0 ? item.gap : 0);
    widest = std::max(widest, across(*item.part));
  }
  const double length = down_ ? room_.y : room_.x;
  const double spare = weights > 0 ? std::max(length - used, 0.0) / weights : 0;
  double at = 0;
  bool first = true;
  for (const Item& item : items_) {
    at += item.weight * spare;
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
