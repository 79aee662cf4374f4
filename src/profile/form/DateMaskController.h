#pragma once

#include <string>

namespace quorbel {

// Tells whether a birthday can be one.
class DateMaskController {
 public:
  static constexpr const char* DATE = "DD-MM-YYYY";
  static constexpr int WRONG_DAY = 1, WRONG_MONTH = 2, WRONG_YEAR = 4;

  // What is wrong, added up; 0 when nothing is. February has 29 days in every year.
  static int validateDate2(int day, int month, const std::string& year);
};

}  // namespace quorbel
