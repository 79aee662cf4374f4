#pragma once

#include <string>

namespace quorbel {

// What one can play in a content, and with which rules. An update that took some of it away would lock
// players out: a level opens only behind the one before it, and nobody can pay a game that costs more than
// the gauge holds. The last levels may go, and any theme, quiz or question that has others beside it. But
// each quiz that stays needs its six questions: in a shorter duel few champions can be beaten.
struct ContentLosses {
  // A statement before the update. The first content has to bring a level.
  static std::string remember(bool isFirst);
  // One after it, on the same connection: a row for each loss, its `part`.
  static std::string find();
};

}  // namespace quorbel
