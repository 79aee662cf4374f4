#pragma once

#include "device/Bitmap.h"
#include "player/avatar/Avatar.h"

namespace quorbel {

// Draws avatar texts into bitmaps: the round icon (the standing figure cut to a disc) and the seated figure.
// Throws like Avatar::initFromString.
class AvatarPainter {
 public:
  static constexpr int AVATAR_SIZE = 256, CHAMPION_SIZE = 512;  // the seated one is as wide as the icon
  static constexpr double AVATAR_SCALE = 2.02, CHAMPION_SCALE = 1.6;

  AvatarPainter(const ClipLibrary& library, double stageScale);

  Bitmap icon(const std::string& avatarStr);
  Bitmap seated(const std::string& avatarStr);

  // A picture's upper left square, cut to a disc as large as the icons. A small picture is enlarged.
  static Bitmap rounded(const Bitmap& picture, double stageScale);

 private:
  double stageScale_;
  Clip standingHolder_, seatedHolder_;
  Avatar standing_, seated_;
};

}  // namespace quorbel
