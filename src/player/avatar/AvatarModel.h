#pragma once

#include <cstdint>
#include <map>
#include <string>

namespace quorbel {

// What a drawn avatar looks like, read from and written as its text:
// "v3:sex/head/skin/hair/hair colour/eyes/mouth/bust/pants/shoes/beard|item/value,item/value".
class AvatarModel {
 public:
  static constexpr std::uint32_t MAN_ID = 1, WOMAN_ID = 2;

  // Whether the text describes a drawn avatar. The others name a picture.
  static bool isDrawn(const std::string& avatarStr);

  // Throws and changes nothing when the text describes no drawn avatar. A number in it that can't be read
  // counts as 0.
  void initFromString(const std::string& params);
  std::string avatarString() const;
  bool laughs() const { return eyesType_id == 13; }  // it laughs with shut eyes, so it can't blink

  std::uint32_t sex_id = 0, headType_id = 0, skinColor_id = 0, hairType_id = 0, hairColor_id = 0,
                eyesType_id = 0, mouthType_id = 0, bustType_id = 0, pantsType_id = 0, shoesType_id = 0,
                beardType_id = 0;
  std::map<std::string, std::uint32_t> championItemType_id;  // the worn items and their numbers
};

}  // namespace quorbel
