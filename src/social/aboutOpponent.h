#pragma once

#include <string>

namespace quorbel {

// A text with "[NAME]" about the other player of a duel, for a field with markup. Other players choose their
// names: a long one is cut, an empty one becomes "votre adversaire".
std::string aboutOpponent(const std::string& text, const std::string& name, int limit = 30);

}  // namespace quorbel
