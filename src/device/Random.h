#pragma once

#include <algorithm>
#include <cstdint>
#include <vector>

namespace quorbel {

// The game's only source of random numbers. A seed makes a run repeatable.
class Random {
 public:
  static void seed(std::uint64_t seed);
  static double real();         // in [0, 1)
  static int below(int count);  // 0 ... count - 1; 0 when count is not above 0

  template <class T>
  static void shuffle(std::vector<T>& items) {
    for (int i = int(items.size()) - 1; i > 0; --i)
      std::swap(items[std::size_t(i)], items[std::size_t(below(i + 1))]);
  }
};

}  // namespace quorbel
