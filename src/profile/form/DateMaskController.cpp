/*
 * Checks day, month and year separately and adds up a bit for each wrong one.
 */
#include "profile/form/DateMaskController.h"

#include "device/Value.h"

namespace quorbel {

int DateMaskController::validateDate2(int day, int month, const std::string& year) {
  constexpr int DAYS[] = {31, 29, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31};
  const bool isMonth = month >= 1 && month <= 12;
  int wrong = isMonth ? 0 : WRONG_MONTH;
  // Without a valid month the day may go up to 31, so 31-13 blames only the month.
  if (day < 1 || day > (isMonth ? DAYS[month - 1] : 31)) wrong |= WRONG_DAY;
  if (year.size() != 4 || year[0] == '0' || Value(year).integer() == 0) wrong |= WRONG_YEAR;
  return wrong;
}

}  // namespace quorbel
