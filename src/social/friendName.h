#pragma once

#include <string>

#include "core/TextUtils.h"

namespace quorbel {

// Returns a friend's name as lists show it, cut after `limit` letters, or "Ami mystère" if he has none.
inline std::string friendName(const std::string& name, int limit = 30) {
  const bool isNameless = TextUtils::removeWhitepaces(name).empty();
  return isNameless ? "Ami mystère" : TextUtils::readable(name, limit);
}

}  // namespace quorbel
