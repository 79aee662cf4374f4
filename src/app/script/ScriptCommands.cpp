#include "app/script/ScriptCommands.h"

#include <sstream>

namespace quorbel {

std::vector<double> numbersOf(const std::string& rest) {
  std::istringstream in(rest);
  std::vector<double> found;
  for (double number; in >> number;) found.push_back(number);
  if (!in.eof()) found.clear();
  return found;
}

}  // namespace quorbel
