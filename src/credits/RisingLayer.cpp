#include "credits/RisingLayer.h"

#include "ui/popups/PopupPile.h"

namespace quorbel {

bool RisingLayer::popupIsOpen() const {
  for (int i = parent() ? parent()->numChildren() - 1 : 0; i > 0; --i)
    if (const auto& layer = parent()->childAt(i); layer.get() != this) return PopupPile::coversStage(*layer);
  return false;
}

void RisingLayer::rise() {
  const int next = parent() ? parent()->childIndex(this) + 1 : 0;
  if (hasRisen() || !parent() || next == parent()->numChildren()) return;
  next_ = parent()->childAt(next);
  parent()->addChild(sharedOf(this));
}

void RisingLayer::sink() {
  if (!hasRisen()) return;
  parent()->addChildAt(sharedOf(this), parent()->childIndex(next_.get()));
  next_ = nullptr;
}

}  // namespace quorbel
