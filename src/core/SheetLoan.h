#pragma once

#include <string>
#include <vector>

#include "device/Callback.h"

namespace quorbel {

// Sheets of pictures that somebody needs for a while. It loads those that aren't in memory yet; they stay
// until the last who took them has given them back.
class SheetLoan : public Object {
 public:
  void take(const std::vector<std::string>& names, Callback<> ready);  // at once when nothing is missing
  void giveBack() { giveBack(std::vector(taken_)); }
  void giveBack(const std::vector<std::string>& names);

 private:
  std::vector<std::string> taken_;
};

}  // namespace quorbel
