#include "player/FBPlayerInfo.h"

#include "device/Http.h"
#include "device/SocialNetwork.h"
#include "device/Split.h"
#include "device/Utf8.h"
#include "player/GenderMaskController.h"
#include "server/ApiEnum.h"

namespace quorbel {

namespace {

std::string initial(const std::string& lastName) {
  return lastName.empty() ? "" : Utf8::encode(Utf8::decode(lastName).substr(0, 1)) + ".";
}

Value orNull(const std::string& text) { return text.empty() ? Value() : Value(text); }

}  // namespace

std::string FBPlayerInfo::getAvatarURL(const std::string& id, const std::string& type) {
  if (id.empty()) return "";
  return SocialNetwork::inst().pictureOf(
      id, ApiEnum::with(ApiEnum::GRAPH_API_USER_PICTURE, Http::encode(id), type));
}

std::shared_ptr<FBPlayerInfo> FBPlayerInfo::getFromObject(const Value& item) {
  auto profile = std::make_shared<FBPlayerInfo>();
  profile->facebook_id = item["id"].text();
  profile->avatar = getAvatarURL(profile->facebook_id);
  profile->name = item["name"].text();
  profile->firstName = item["first_name"].text();
  profile->lastName = initial(item["last_name"].text());
  return profile;
}

void FBPlayerInfo::fill(const Value& data) {
  facebook_id = data["uid"].text();
  accessToken_ = data["accessToken"].text();
  avatar = getAvatarURL(facebook_id);
  if (!data.has("user")) return;

  const Value& user = data["user"];
  email = user["email"].text();
  firstName = user["first_name"].text();
  lastName = initial(user["last_name"].text());
  name = firstName.empty() && lastName.empty() ? "" : firstName + " " + lastName;
  if (user.has("first_name")) surname = firstName;

  const Value& code = user["gender"];
  if (user.has("gender"))
    gender = code.isNumber() ? int(code.integer()) : GenderMaskController::getIntByString(code.text());
  genderStr = user.has("genderStr") ? user["genderStr"].text()
              : user.has("gender")  ? GenderMaskController::getStringByInt(gender)
                                    : "";
  fillBirthdate(user);
  fillPlace(user);
}

void FBPlayerInfo::fillBirthdate(const Value& user) {
  const std::string birthday = user["birthday"].text();
  if (user.has("formatedBirthday") || birthday.empty()) {
    birthdate = user["formatedBirthday"].text();
    return;
  }
  const auto parts = split(birthday, "/");  // month, day, year
  if (parts.size() == 3) birthdate = parts[1] + "-" + parts[0] + "-" + parts[2];
}

void FBPlayerInfo::fillPlace(const Value& user) {
  const std::string place = user[user.has("hometown") ? "hometown" : "location"]["name"].text();
  const std::string knownCountry = user["country"].text();
  if (place.empty()) {
    city = user["city"].text();
    country = knownCountry;
    return;
  }
  const auto parts = split(place, ", ");
  city = parts[0];
  if (!knownCountry.empty()) country = knownCountry;
  if (parts.size() > 1) country = parts[1];
}

Value FBPlayerInfo::toObject() const {
  return Value::Map{{"uid", orNull(facebook_id)},
                    {"accessToken", orNull(accessToken_)},
                    {"avatar", avatar},
                    {"user", Value::Map{{"email", email},
                                        {"name", orNull(name)},
                                        {"gender", gender},
                                        {"genderStr", genderStr},
                                        {"formatedBirthday", birthdate},
                                        {"country", country},
                                        {"city", city},
                                        {"first_name", orNull(firstName)},
                                        {"last_name", orNull(lastName)}}}};
}

}  // namespace quorbel
