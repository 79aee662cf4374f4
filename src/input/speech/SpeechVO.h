#pragma once

#include <string>
#include <vector>

namespace quorbel {

// What came of listening to the player: proposals for what he said, or an error message for him to read.
struct SpeechVO {
  SpeechVO() = default;
  SpeechVO(const std::string& code, const std::string& level);  // as the system reports them

  std::vector<std::string> strings;
  std::string error;
};

}  // namespace quorbel
