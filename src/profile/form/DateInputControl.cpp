/*
 * Splits a date over three fields and joins it again for the checks that FormEntry runs. The order
 * day, month, year is the same in PARTS, in the joined text and in the bits of a fault, and has to
 * stay so.
 */
#include "profile/form/DateInputControl.h"

#include "device/Split.h"
#include "input/keyboard/VirtualKeyBoard.h"
#include "profile/form/DateMaskController.h"

namespace quorbel {

namespace {
constexpr double GAP = 10, NARROW = 400, SHARE = 0.265;  // the last one: of day and month in the whole width
constexpr struct {
  const char* placeholder;
  int length;
} PARTS[] = {{"JJ", 2}, {"MM", 2}, {"AAAA", 4}};
}  // namespace

void DateInputControl::build() {
  FormEntry::build();
  const double whole = ownBounds().width, small = whole * SHARE;
  Value style = Value::Map{
      {"restrict", "0-9"}, {"softKeyboardType", "number"}, {"leftPadding", 2}, {"rightPadding", 2}};
  if (whole < NARROW) style.set("fontSize", SMALL_LETTERS);
  double left = 0;
  for (const auto& [placeholder, length] : PARTS) {
    // The year takes what is left: in a width of 500, day and month get 132.5 each, and after two
    // gaps 215 remain.
    const double width = length == 2 ? small : whole - left;
    style.set("maxChars", length);
    addField(placeholder, left, width, style);
    left += width + GAP;
  }
  // The last field is left out, as there is none to go on to.
  for (std::size_t i = 0; i + 1 < fields().size(); ++i)
    fields()[i]->addEventListener(IEngineTextField::CHANGE, {this, [this, i] { goOn(i); }});
}

// The game's own keyboard has no key for the next field.
void DateInputControl::goOn(std::size_t from) {
  const bool isFull = int(fields()[from]->text().size()) == PARTS[from].length;
  if (isFull && VirtualKeyBoard::active()) fields()[from + 1]->assigneFocus();
}

std::string DateInputControl::text() const {
  std::string joined;
  bool any = false;
  for (const auto& part : fields()) {
    // The dash is added for an empty part too, so that each part keeps its place: day 5 and year
    // 1990 without a month give "5--1990".
    if (part != fields()[0]) joined += "-";
    if (part->isEmpty()) continue;
    joined += part->text();
    any = true;
  }
  return any ? joined : "";
}

void DateInputControl::text(const std::string& v) {
  const auto pieces = split(v, "-");
  // Fields without a piece are emptied, so no part of an earlier date stays behind.
  for (std::size_t i = 0; i < fields().size(); ++i) write(*fields()[i], i < pieces.size() ? pieces[i] : "");
}

FormEntry::Fault DateInputControl::fault() {
  const std::string date = text();
  if (date.empty()) return {};
  const auto parts = split(date, "-");
  // The bits 1, 2 and 4 are also those by which refuse() finds the first, second and third field.
  // "31-04-1990" gives 1: only the day turns red, and as all parts are filled in, the date is said
  // not to exist. "12-05-19" gives 4 and counts as incomplete.
  const int wrong = DateMaskController::validateDate2(int(Value(parts[0]).integer()),
                                                      int(Value(parts[1]).integer()), parts[2]);
  if (wrong == 0) return {};
  const bool whole = !parts[0].empty() && !parts[1].empty() && parts[2].size() == 4;
  return {whole ? "Cette date n’existe pas" : "La date est incomplète", unsigned(wrong)};
}

}  // namespace quorbel
