#pragma once

#include <optional>
#include <string>

namespace quorbel {

// Encrypts what only this installation may read, with a random key kept in the desktop's key ring or, where
// there is none, in a file that only the user can read.
class Secrets {
 public:
  static bool available();  // false while a locked key ring holds the key: then neither seal nor open
  static std::string seal(const std::string& plain);
  // Nothing when it was changed or is foreign.
  static std::optional<std::string> open(const std::string& sealed);
  static void useFixedKeyForTests(const std::string& key);
};

}  // namespace quorbel
