#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// The first part of that kind, however deep inside; none: nothing.
template <class Part>
std::shared_ptr<Part> partIn(const Sprite& whole) {
  for (int i = 0; i < whole.numChildren(); ++i) {
    if (const auto found = std::dynamic_pointer_cast<Part>(whole.childAt(i))) return found;
    const auto inner = std::dynamic_pointer_cast<Sprite>(whole.childAt(i));
    if (const auto found = inner ? partIn<Part>(*inner) : nullptr) return found;
  }
  return nullptr;
}

}  // namespace quorbel
