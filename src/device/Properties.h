#pragma once

#include <map>
#include <string>

namespace quorbel {

// Settings in a text: each line is a key, "=" and a value; "#" begins a comment line. If a key is repeated,
// its last line counts.
using Properties = std::map<std::string, std::string>;
Properties readProperties(const std::string& text);

}  // namespace quorbel
