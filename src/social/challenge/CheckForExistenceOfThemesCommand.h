#pragma once

#include <vector>

#include "core/AbstractCommand.h"

namespace quorbel {

// Does this device have questions of every theme of a duel? The other player's game may be a newer one.
class CheckForExistenceOfThemesCommand : public AbstractCommand {
 public:
  struct Bag {
    std::vector<int> themesIDs;
    Callback<bool> callback;  // called once
    int location = 0;
  };
  void execute(std::any bag) override;

 private:
  void checkNext();
  Bag bag_;
};

}  // namespace quorbel
