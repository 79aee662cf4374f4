#pragma once

#include <string>

#include "backend/Records.h"

namespace quorbel {

// The stand-in server's versions: of the game, and of its content with the changes from one to another.
class ContentDesk {
 public:
  explicit ContentDesk(Records& records);
  void announce(const std::string& version, const std::string& changelog);
  void publish(int from, int to, const Value& changes);
  void publishWhole(const std::string& database, int version);  // what a game without content gets

  // Each answers the content of "data".
  Value lastVersion();
  Value upgrade(int from);

 private:
  Records& records_;
};

}  // namespace quorbel
