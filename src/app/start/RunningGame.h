#pragma once

#include <string>
#include <vector>

namespace quorbel {

// Sees to it that only one game at a time works on a data folder. A second start hands its arguments to the
// game that runs already, whose window comes to the front.
class RunningGame {
 public:
  // Returns true when a game was running and has taken the arguments: then this start is over. Otherwise this
  // is the running game from now on.
  static bool takesOver(const std::string& dataFolder, const std::vector<std::string>& arguments);
  static void end();
};

}  // namespace quorbel
