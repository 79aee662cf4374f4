/*
 * Holds the fixed tables of skin and hair colours and looks them up by index, limited to the last
 * entry.
 */
#include "player/avatar/ColorWarehouse.h"

#include <algorithm>
#include <iterator>

namespace quorbel {

namespace {

constexpr std::uint32_t SKIN[] = {0xF7BA9C, 0xF7D7C6, 0xFFCFC6, 0xFFF8DD, 0xDBAA8A, 0xC4723C, 0x55311A};
constexpr std::uint32_t HAIR[] = {0x000000, 0x654601, 0xA97601, 0xF79400, 0xFDCC0B,
                                  0x999999, 0xFFFFFF, 0xCC0000, 0x339900, 0x0066CC};

template <std::size_t N>
std::uint32_t pick(const std::uint32_t (&colors)[N], std::uint32_t id) {
  // N comes from the array itself, so a longer table needs no other change. With the 7 skin
  // colours, id 9 becomes min(9, 6) = 6 and gives 0x55311A.
  return colors[std::min<std::size_t>(id, N - 1)];
}

}  // namespace

const ColorWarehouse& ColorWarehouse::instance() {
  static const ColorWarehouse warehouse;
  return warehouse;
}

std::uint32_t ColorWarehouse::getColorSkin(std::uint32_t id) const { return pick(SKIN, id); }
std::uint32_t ColorWarehouse::getColorHair(std::uint32_t id) const { return pick(HAIR, id); }

}  // namespace quorbel
