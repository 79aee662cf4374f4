#pragma once

#include <string>

#include "player/avatar/AvatarModel.h"

namespace quorbel {

// The moods that a drawn avatar's face can show. The numbers are frames of assets/avatar/moods.svg.
enum class Mood {
  Own = 1,
  Triumphant,
  Crushed,
  Beaten,
  Gloating,
  Worried,  // while the time runs out
  Sweating,
  // For beaten champions on the map:
  Sulky,
  Impressed,
  GoodLoser,
  Surprised,
  Blinking,  // only the eyes change
};

constexpr const char* MOOD_ITEM = "humeur";

// Returns the text of the same avatar in this mood, which it wears like an item. The text is only for showing
// the avatar: nobody stores or sends it. An avatar that isn't drawn has no moods, and its text stays the
// same.
inline std::string inMood(const std::string& avatarStr, Mood mood) {
  if (mood == Mood::Own || !AvatarModel::isDrawn(avatarStr)) return avatarStr;
  const char* joint = avatarStr.find('|') == avatarStr.npos ? "|" : avatarStr.ends_with('|') ? "" : ",";
  return avatarStr + joint + MOOD_ITEM + "/" + std::to_string(int(mood));
}

// Returns the name of the picture for somebody without an avatar, whose face is masked. All of them but
// "blank_avatar" are in the atlas "labels_results".
constexpr const char* maskedFace(Mood mood) {
  if (mood == Mood::Own || mood == Mood::Worried || mood == Mood::Sweating) return "blank_avatar";
  return mood == Mood::Crushed || mood == Mood::Beaten ? "blank_avatar_lost" : "blank_avatar_won";
}

}  // namespace quorbel
