/*
 * Turns the text of a drawn avatar into numbers and back. Both ways go through FIELDS, so its
 * order is the order of the numbers in the text and can't change without making existing texts
 * mean something else. Items are written in the order of their names, whatever order they were
 * read in.
 */
#include "player/avatar/AvatarModel.h"

#include <stdexcept>

#include "core/Constants.h"
#include "device/Split.h"

namespace quorbel {

namespace {

constexpr std::uint32_t AvatarModel::*FIELDS[] = {
    &AvatarModel::sex_id,       &AvatarModel::headType_id,  &AvatarModel::skinColor_id,
    &AvatarModel::hairType_id,  &AvatarModel::hairColor_id, &AvatarModel::eyesType_id,
    &AvatarModel::mouthType_id, &AvatarModel::bustType_id,  &AvatarModel::pantsType_id,
    &AvatarModel::shoesType_id, &AvatarModel::beardType_id};

// The whole part of a number; anything else is 0. Too large and negative ones wrap around.
std::uint32_t toUnsigned(const std::string& text) {
  std::size_t at = text.find_first_not_of(" \t\n\r");
  if (at == std::string::npos) return 0;
  const bool negative = text[at] == '-';
  if (negative || text[at] == '+') ++at;
  std::uint32_t value = 0;
  for (; at < text.size() && text[at] >= '0' && text[at] <= '9'; ++at) value = value * 10 + (text[at] - '0');
  const bool fraction = at < text.size() && text[at] == '.';
  // The digits after the point are skipped: "12.7" gives 12. Any other text behind the number
  // makes it 0, as in "12a".
  if (fraction) at = text.find_first_not_of("0123456789", at + 1);
  if (at < text.size() && text.find_first_not_of(" \t\n\r", at) != std::string::npos) return 0;
  return negative ? 0 - value : value;
}

}  // namespace

bool AvatarModel::isDrawn(const std::string& avatarStr) {
  return avatarStr.starts_with(Constants::AVATAR_MODEL_VERSION);
}

void AvatarModel::initFromString(const std::string& params) {
  const std::vector<std::string> parts = split(params, ":");
  // This is checked before the first field is written, so a refused text leaves the old avatar
  // whole.
  if (parts[0] != Constants::AVATAR_MODEL_VERSION || parts.size() < 2)
    throw std::invalid_argument("Incorrect data, avatar incorrect; params value is " + params);

  const std::vector<std::string> halves = split(parts[1], "|");
  const std::vector<std::string> numbers = split(halves[0], "/");
  for (std::size_t i = 0; i < std::size(FIELDS); ++i)
    this->*FIELDS[i] = i < numbers.size() ? toUnsigned(numbers[i]) : 0;
  // "1/2" gives sex 1, head 2 and 0 for the rest, except for the beard, which becomes 1.
  if (numbers.size() < std::size(FIELDS)) beardType_id = 1;

  championItemType_id.clear();
  if (halves.size() < 2) return;
  for (const std::string& entry : split(halves[1], ",")) {
    // Entries apply in turn: "cape1/3,cape1/5" leaves 5, and "cape1/3,cape1" leaves no cape1.
    const std::vector<std::string> pair = split(entry, "/");
    if (pair.size() > 1)
      championItemType_id[pair[0]] = toUnsigned(pair[1]);
    else
      championItemType_id.erase(pair[0]);
  }
}

std::string AvatarModel::avatarString() const {
  std::string numbers, items;
  for (auto field : FIELDS) numbers += (numbers.empty() ? "" : "/") + std::to_string(this->*field);
  for (const auto& [name, value] : championItemType_id)
    items += (items.empty() ? "" : ",") + name + "/" + std::to_string(value);
  // This prefix must agree with AVATAR_MODEL_VERSION, or the text can't be read back.
  return "v3:" + numbers + "|" + items;
}

}  // namespace quorbel
