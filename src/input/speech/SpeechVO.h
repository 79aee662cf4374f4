#pragma once

#include <string>
#include <vector>

namespace quorbel {

// What became of listening: proposals for what was said, or why there are none, for the player to read.
struct SpeechVO {
  SpeechVO() = default;
  SpeechVO(const std::string& code, const std::string& level);  // as the system reports it

  std::vector<std::string> strings;
  std::string error;
};

}  // namespace quorbel
