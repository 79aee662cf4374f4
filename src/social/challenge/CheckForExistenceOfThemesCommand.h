#pragma once

#include <vector>

#include "core/AbstractCommand.h"

namespace quorbel {

// Does this device have questions of every theme of a duel? The other player's game may be a newer one.
class CheckForExistenceOfThemesCommand : public AbstractCommand {
 public:
  void execute(std::vector<int> themesIDs, int location, Callback<bool> callback);  // called once

 private:
  void checkNext();

  std::vector<int> themesIDs_;
  int location_ = 0;
  Callback<bool> callback_;
};

}  // namespace quorbel
