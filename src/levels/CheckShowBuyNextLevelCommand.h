#pragma once

#include <functional>

#include "core/AbstractModel.h"

namespace quorbel {

// Offers the way into the next world to whoever has lost against a super champion, and opens it once it is
// bought. That may be much later: it must be there before the store tells of late purchases.
class CheckShowBuyNextLevelCommand : public AbstractModel {
 public:
  static CheckShowBuyNextLevelCommand& inst();
  static inline std::function<int()> currentLevel = [] { return 0; };  // the position of the level in play
  void execute();

 protected:
  void build() override;

 private:
  void open();

  int level_ = 0;  // of the last offer; 0: none was made in this run
};

}  // namespace quorbel
