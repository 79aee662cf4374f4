#pragma once

#include <vector>

#include "core/AbstractCommand.h"

namespace quorbel {

// Checks whether this device has questions on every theme of a duel. The opponent may have a newer version of
// the game, with other themes.
class CheckForExistenceOfThemesCommand : public AbstractCommand {
 public:
  void execute(std::vector<int> themesIDs, int location, Callback<bool> callback);  // which is called once

 private:
  void checkNext();

  std::vector<int> themesIDs_;
  int location_ = 0;
  Callback<bool> callback_;
};

}  // namespace quorbel
