#pragma once

#include <string>

namespace quorbel {

// Checks whether a birthday is a valid date.
class DateMaskController {
 public:
  static constexpr const char* DATE = "DD-MM-YYYY";
  static constexpr int WRONG_DAY = 1, WRONG_MONTH = 2, WRONG_YEAR = 4;

  // Returns the sum of what is wrong, or 0 for a valid date. February has 29 days in every year.
  static int validateDate2(int day, int month, const std::string& year);
};

}  // namespace quorbel
