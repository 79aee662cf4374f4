#include "player/LocalPlayerInfo.h"

namespace quorbel {

void LocalPlayerInfo::fill(const Value& data) {
  BasePlayerInfo::fill(data);
  birthdate = data["birthdate"].text();
  genderStr = data["genderStr"].text();
  city = data["city"].text();
  country = data["country"].text();
  surname = data["last_name"].text();
  if (data.has("email")) email = data["email"].text();
  if (data.has("subsNews")) subsNews = data["subsNews"].truthy();
  if (data.has("subsTips")) subsTips = data["subsTips"].truthy();
}

Value LocalPlayerInfo::toObject() const {
  return Value::Map{{"name", name},           {"avatar", avatar}, {"birthdate", birthdate},
                    {"genderStr", genderStr}, {"city", city},     {"country", country},
                    {"last_name", surname},   {"email", email},   {"subsNews", subsNews},
                    {"subsTips", subsTips}};
}

}  // namespace quorbel
