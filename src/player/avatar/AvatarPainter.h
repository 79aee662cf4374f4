#pragma once

#include "device/Bitmap.h"
#include "player/avatar/Avatar.h"
#include "stage/Geometry.h"

namespace quorbel {

// Draws avatars into bitmaps: the round icon, which is the standing figure cut to a disc, and the seated
// figure. Throws when the text describes no drawn avatar.
class AvatarPainter {
 public:
  // The icon is AVATAR_SIZE wide and high. The seated figure is as wide, and CHAMPION_SIZE high.
  static constexpr int AVATAR_SIZE = 256, CHAMPION_SIZE = 512;
  static constexpr double AVATAR_SCALE = 2.02, CHAMPION_SCALE = 1.6;

  // The arm on the left of the picture and the one on the right, and the shadows that they cast on the body
  // while they hang down.
  static constexpr const char* ARMS[] = {"bras1", "bras2"};
  static constexpr const char* ARM_SHADES[] = {"ombre1", "ombre2"};
  static constexpr Point SHOULDER{57, 218};  // x from the middle of the standing figure, y from its top

  AvatarPainter(const ClipLibrary& library, double stageScale);

  Bitmap icon(const std::string& avatarStr);
  // Draws a part of the standing figure. The icon is the part {0, 0, AVATAR_SIZE, AVATAR_SIZE}, and the feet
  // stand at 452.
  Bitmap standing(const std::string& avatarStr, const Rectangle& part);
  // Does the same with nothing but these parts of the body (`alone`), or with everything but them. In this
  // way a figure whose arm moves is drawn in pieces.
  Bitmap standingInPieces(const std::string& avatarStr, const Rectangle& part,
                          const std::vector<std::string>& parts, bool alone);
  Bitmap seated(const std::string& avatarStr);

  // For a seated figure that throws up its arms: arm() draws one of the ARMS as it hangs down, and
  // seatedWithoutArms() the rest. ARM_JOINT is the place of the shoulder in the picture of an arm, to turn it
  // about.
  static constexpr Point ARM_JOINT{40, 30};
  Bitmap arm(const std::string& avatarStr, int side);
  Bitmap seatedWithoutArms(const std::string& avatarStr);

  // Cuts the upper left square of a picture to a disc as large as the icons. A small picture is enlarged.
  static Bitmap rounded(const Bitmap& picture, double stageScale);

 private:
  Bitmap drawStanding(const Rectangle& part);
  Bitmap drawSeated();

  double stageScale_;
  Clip standingHolder_, seatedHolder_;
  Avatar standing_, seated_;
};

}  // namespace quorbel
