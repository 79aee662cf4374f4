#pragma once

#include <cstdint>

namespace quorbel {

// The colours of skin and hair, 24 bits; an index past the end gives the last one.
class ColorWarehouse {
 public:
  static const ColorWarehouse& instance();
  std::uint32_t getColorSkin(std::uint32_t id) const;
  std::uint32_t getColorHair(std::uint32_t id) const;
};

}  // namespace quorbel
