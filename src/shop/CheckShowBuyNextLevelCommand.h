#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Offers the way into the next level. The catalogue has none, so nothing is offered.
class CheckShowBuyNextLevelCommand : public AbstractCommand {
 public:
  void execute(std::any /*data*/) override {}
};

}  // namespace quorbel
