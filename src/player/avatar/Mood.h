#pragma once

#include <string>

#include "player/avatar/AvatarModel.h"

namespace quorbel {

// How a face takes what happened: frames of assets/avatar/moods.svg.
enum class Mood {
  Own = 1,
  Triumphant,
  Crushed,
  Beaten,
  Gloating,
  Worried,  // the time runs out
  Sweating,
  // Of a champion on the map who was beaten:
  Sulky,
  Impressed,
  GoodLoser,
  Surprised,
  Blinking,  // with anybody's own mouth
};

constexpr const char* MOOD_ITEM = "humeur";

// A drawn avatar wears a mood like an item. This text is only for showing it: nobody stores or sends it. One
// that names a picture has no other face.
inline std::string inMood(const std::string& avatarStr, Mood mood) {
  if (mood == Mood::Own || !AvatarModel::isDrawn(avatarStr)) return avatarStr;
  const char* joint = avatarStr.find('|') == avatarStr.npos ? "|" : avatarStr.ends_with('|') ? "" : ",";
  return avatarStr + joint + MOOD_ITEM + "/" + std::to_string(int(mood));
}

// The face of who has no avatar and is masked; all but his calm one are in the atlas "labels_results".
constexpr const char* maskedFace(Mood mood) {
  if (mood == Mood::Own || mood == Mood::Worried || mood == Mood::Sweating) return "blank_avatar";
  return mood == Mood::Crushed || mood == Mood::Beaten ? "blank_avatar_lost" : "blank_avatar_won";
}

}  // namespace quorbel
