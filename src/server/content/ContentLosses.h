#pragma once

#include <string>

namespace quorbel {

// Finds out whether an update of the content takes something away that players need. It could lock them out:
// a level opens only behind the one before it, and nobody can pay for a game that costs more than the gauge
// holds. The last levels may go, and so may any theme, quiz or question that isn't the only one of its kind.
// But each quiz that stays needs its six questions, as few champions can be beaten in a shorter duel.
struct ContentLosses {
  // The statement to run before the update. `isFirst`: the update replaces the whole content, and must bring
  // a first level.
  static std::string remember(bool isFirst);
  // The statement to run after the update, on the same connection. It gives a row for each loss, which is
  // named in `part`.
  static std::string find();
};

}  // namespace quorbel
