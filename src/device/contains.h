#pragma once

#include <algorithm>
#include <iterator>

namespace quorbel {

// Whether a list or an array holds the item.
template <class List, class Item>
bool contains(const List& list, const Item& item) {
  return std::find(std::begin(list), std::end(list), item) != std::end(list);
}

}  // namespace quorbel
