#pragma once

#include <functional>

#include "core/AbstractModel.h"

namespace quorbel {

// Offers the next level for sale to a player who has lost against a super champion, and opens that level once
// it is bought. The store may confirm a purchase much later, even after another start of the game, so this
// object must exist before the store reports its purchases.
class CheckShowBuyNextLevelCommand : public AbstractModel {
 public:
  static CheckShowBuyNextLevelCommand& inst();
  static inline std::function<int()> currentLevel = [] { return 0; };  // the position of the level in play
  void execute();

 protected:
  void build() override;

 private:
  void open();

  int level_ = 0;  // the level in play at the last offer; 0: nothing was offered since the start
};

}  // namespace quorbel
