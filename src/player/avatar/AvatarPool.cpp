/*
 * Looks up preset disc colours; an index outside the table, negative ones included, gives
 * DEFAULT_COLOR.
 */
#include "player/avatar/AvatarPool.h"

#include "core/Constants.h"

namespace quorbel {

std::uint32_t AvatarPool::getColor(int index) {
  const auto& colors = Constants::AVATAR_COLORS;
  return index >= 0 && index < int(colors.size()) ? colors[std::size_t(index)] : DEFAULT_COLOR;
}

}  // namespace quorbel
