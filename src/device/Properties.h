#pragma once

#include <map>
#include <string>

namespace quorbel {

// Plain settings: a line is a key, "=" and a value; "#" begins a comment line. The last line of a key counts.
using Properties = std::map<std::string, std::string>;
Properties readProperties(const std::string& text);

}  // namespace quorbel
