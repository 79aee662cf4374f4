#pragma once

#include <string>
#include <vector>

namespace quorbel {

// One game at a time works on a data folder. A second start hands its arguments to the one that runs, which
// comes to the front.
class RunningGame {
 public:
  // True: there was one, and this start is over. False: this is the one from now on.
  static bool takesOver(const std::string& dataFolder, const std::vector<std::string>& arguments);
  static void end();
};

}  // namespace quorbel
