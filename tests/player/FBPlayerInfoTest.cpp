/*
 * Fills profiles from two kinds of JSON, the answer to a login with its nested user and the form
 * that toObject() writes, and checks that both lead to the same fields.
 */
#include "player/FBPlayerInfo.h"

#include <gtest/gtest.h>

#include "device/SocialNetwork.h"

namespace quorbel {

namespace {

FBPlayerInfo filled(const char* json) {
  FBPlayerInfo profile;
  profile.fill(Value::parse(json));
  return profile;
}

}  // namespace

TEST(FBPlayerInfoTest, ReadsALogin) {
  SocialNetwork::use(std::make_shared<SocialNetwork>());  // the pretended one knows nobody of this name
  const auto profile = filled(R"({"uid": "77", "accessToken": "secret", "user": {
    "email": "e@x.fr", "first_name": "Zoé", "last_name": "Évrard", "gender": "FEMALE",
    "birthday": "12/31/1990", "hometown": {"name": "Lyon, France, Europe"}}})");
  // The surname is cut to its first letter, not its first byte: É takes two bytes in UTF-8.
  EXPECT_EQ(profile.name, "Zoé É.");
  EXPECT_EQ(profile.surname, "Zoé");
  EXPECT_EQ(profile.gender, 2);
  EXPECT_EQ(profile.genderStr, "Femme");
  // The login gives month/day/year, the profile keeps day-month-year.
  EXPECT_EQ(profile.birthdate, "31-12-1990");
  // The place is split at its commas into city and country; the third piece is dropped.
  EXPECT_EQ(profile.city, "Lyon");
  EXPECT_EQ(profile.country, "France");
  EXPECT_NE(profile.avatar.find("/77/picture?type=large"), std::string::npos);
}

TEST(FBPlayerInfoTest, TheStoredFormGivesTheSameProfile) {
  // The logins range from a full one to an empty object, so fields without a value have to survive
  // storing as well.
  for (const char* login :
       {R"({"uid": "1", "accessToken": "t", "user": {"first_name": "Ana", "last_name": "B", "gender": "male",
            "birthday": "01/02/2000", "location": {"name": "Nice"}, "country": "France"}})",
        R"({"uid": "1", "user": {}})", "{}"}) {
    const Value stored = filled(login).toObject();
    FBPlayerInfo again;
    again.fill(stored);
    EXPECT_EQ(again.toObject(), stored) << login;
  }
}

TEST(FBPlayerInfoTest, ABirthdayWithoutYearSaysNothingNew) {
  // A date without a year leaves the old one standing, whereas a user without any birthday clears
  // it.
  FBPlayerInfo profile;
  profile.birthdate = "01-01-2001";
  profile.fill(Value::parse(R"({"user": {"birthday": "12/31"}})"));
  EXPECT_EQ(profile.birthdate, "01-01-2001");
  profile.fill(Value::parse(R"({"user": {}})"));
  EXPECT_EQ(profile.birthdate, "");
}

}  // namespace quorbel
