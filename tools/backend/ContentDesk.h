#pragma once

#include <string>

#include "backend/Records.h"

namespace quorbel {

// The versions of the game and of its content that the stand-in server knows, with the changes from one
// version of the content to another.
class ContentDesk {
 public:
  explicit ContentDesk(Records& records);
  void announce(const std::string& version, const std::string& changelog);
  void publish(int from, int to, const Value& changes);
  void publishWhole(const std::string& database, int version);  // the whole content, for games that have none

  // These return the content of "data".
  Value lastVersion();
  Value upgrade(int from);

 private:
  Records& records_;
};

}  // namespace quorbel
