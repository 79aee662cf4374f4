#pragma once

#include <string>
#include <vector>

#include "device/Callback.h"

namespace quorbel {

// Keeps sheets of pictures in memory for somebody who needs them for a while. Those that are missing are
// loaded. A sheet stays until everybody who took it has given it back.
class SheetLoan : public Object {
 public:
  // Calls `ready` when all sheets are loaded, at once if none is missing.
  void take(const std::vector<std::string>& names, Callback<> ready);
  void giveBack() { giveBack(std::vector(taken_)); }
  void giveBack(const std::vector<std::string>& names);

 private:
  std::vector<std::string> taken_;
};

}  // namespace quorbel
