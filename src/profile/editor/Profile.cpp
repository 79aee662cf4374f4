#include "profile/editor/Profile.h"

#include "profile/form/DateInputControl.h"
#include "profile/form/Questions.h"

namespace quorbel {

namespace {
constexpr double GENDER = 0.36 * 534, BIRTHDAY = 0.64 * 534;  // with the gap as wide as the others
}

void Profile::ask(AccountForm& form) {
  form.row({{&LocalPlayerInfo::name, make<TextEntry>(questions::name(), WIDTH)}});
  form.row({{&LocalPlayerInfo::genderStr, make<TextEntry>(questions::gender(), GENDER)},
            {&LocalPlayerInfo::birthdate, make<DateInputControl>("ANNIVERSAIRE", BIRTHDAY)}});
  form.row({{&LocalPlayerInfo::city, make<TextEntry>(questions::city(), WIDTH)}});
  form.row({{&LocalPlayerInfo::email, make<TextEntry>(questions::email(), WIDTH)}});
}

}  // namespace quorbel
