#pragma once

#include <string>

namespace quorbel {

// What there is to play in a content. An update that took some of it away would lock players out: a level
// opens only behind the one before it. The last levels may go, and any theme, quiz or question that has
// others beside it.
struct ContentLosses {
  static std::string remember();  // a statement, before the update
  static std::string find();      // one after it, on the same connection: a row for each loss, its `part`
};

}  // namespace quorbel
