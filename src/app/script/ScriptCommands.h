#pragma once

#include <functional>
#include <map>
#include <string>
#include <vector>

namespace quorbel {

// The commands of a script by name. Each gets the rest of its line and returns what is
// wrong, or an empty text.
using ScriptCommands = std::map<std::string, std::function<std::string(const std::string& rest)>>;

std::vector<double> numbersOf(const std::string& rest);  // empty when anything else stands there

}  // namespace quorbel
