#pragma once

#include <string>

#include "core/TextUtils.h"

namespace quorbel {

// A friend's name as lists show it, no longer than that. Not everybody has one.
inline std::string friendName(const std::string& name, int limit = 30) {
  const bool isNameless = TextUtils::removeWhitepaces(name).empty();
  return isNameless ? "Ami mystère" : TextUtils::readable(name, limit);
}

}  // namespace quorbel
