#pragma once

#include <string>

namespace quorbel {

// Returns the text with the opponent's name, in bold, in the place of "[NAME]". It is for text fields with
// markup. A name longer than `limit` is cut, an empty one becomes "votre adversaire".
std::string aboutOpponent(const std::string& text, const std::string& name, int limit = 30);

}  // namespace quorbel
