/*
 * Describes each question as data for a TextEntry: caption, placeholder, field settings, icon and,
 * for name and e-mail, a function that tidies and judges the answer.
 */
#include "profile/form/Questions.h"

#include "core/Config.h"
#include "core/TextUtils.h"
#include "device/Utf8.h"
#include "player/UserInfo.h"

namespace quorbel {

namespace {

constexpr int LONGEST_NAME = 30;  // characters

std::string nameFault(std::string& name) {
  if (TextUtils::removeWhitepaces(name).empty()) {
    // Emptied so that blanks give way to the placeholder when TextEntry writes the answer back.
    name.clear();
    return "Écrivez d’abord votre pseudo";
  }
  name = TextUtils::trimmed(name);
  // One that the social network gave may be longer: it isn't the player's to mend.
  const bool isKept = name == TextUtils::trimmed(UserInfo::instance()->local().name);
  // Counts characters, not bytes: "É" is one, though it takes two bytes in UTF-8.
  return isKept || Utf8::length(name) <= LONGEST_NAME ? "" : "Trop long : 30 caractères au plus";
}

std::string emailFault(std::string& email) {
  email = TextUtils::removeWhitepaces(email);
  // The address is optional, so an empty one passes.
  return email.empty() || TextUtils::isValidEmail(email) ? "" : "Adresse à vérifier : nom@exemple.fr";
}

}  // namespace

namespace questions {

// Sets no maxChars, so a long name can be typed and is then refused with a reason.
TextEntry::Question name() {
  return {"PSEUDO", "Pseudonyme...", Value::Map{{"softKeyboardType", Config::textSoftKeyboardType()}},
          nameFault, "field_name"};
}

// Without a fault function any answer is right, even none.
TextEntry::Question gender() {
  return {.caption = "GENRE",
          .style = Value::Map{{"maxChars", 30}, {"rightPadding", 6}, {"fontSize", FormEntry::SMALL_LETTERS}},
          .icon = "field_gender"};
}

TextEntry::Question city() {
  return {.caption = "VILLE", .style = Value::Map{{"maxChars", 100}}, .icon = "field_city"};
}

TextEntry::Question email() {
  return {"E-MAIL", "E-mail...", Value::Map{{"softKeyboardType", "email"}}, emailFault, "field_mail"};
}

}  // namespace questions

}  // namespace quorbel
