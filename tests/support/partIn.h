#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// Returns the first part of this type, and of this name if one is given, at any depth; null: there is none.
template <class Part = DisplayObject>
std::shared_ptr<Part> partIn(const Sprite& whole, const std::string& name = "") {
  for (int i = 0; i < whole.numChildren(); ++i) {
    const auto found = std::dynamic_pointer_cast<Part>(whole.childAt(i));
    if (found && (name.empty() || found->name() == name)) return found;
    const auto inner = std::dynamic_pointer_cast<Sprite>(whole.childAt(i));
    if (const auto deeper = inner ? partIn<Part>(*inner, name) : nullptr) return deeper;
  }
  return nullptr;
}

}  // namespace quorbel
