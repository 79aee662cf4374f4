#pragma once

#include "device/Bitmap.h"
#include "player/avatar/Avatar.h"
#include "stage/Geometry.h"

namespace quorbel {

// Draws avatar texts into bitmaps: the round icon (the standing figure cut to a disc) and the seated figure.
// Throws like Avatar::initFromString.
class AvatarPainter {
 public:
  static constexpr int AVATAR_SIZE = 256, CHAMPION_SIZE = 512;  // the seated one is as wide as the icon
  static constexpr double AVATAR_SCALE = 2.02, CHAMPION_SCALE = 1.6;

  static constexpr const char* ARMS[] = {"bras1", "bras2"};  // on the left of the picture; on the right
  static constexpr const char* ARM_SHADES[] = {"ombre1", "ombre2"};  // on the body while they hang
  static constexpr Point SHOULDER{57, 218};  // from the middle of the figure; from its top

  AvatarPainter(const ClipLibrary& library, double stageScale);

  Bitmap icon(const std::string& avatarStr);
  // A part of the standing figure; the icon is cut from {0, 0, AVATAR_SIZE, AVATAR_SIZE}, the feet stand at
  // 452.
  Bitmap standing(const std::string& avatarStr, const Rectangle& part);
  // The same of somebody whose arm (ARMS) moves: these parts alone, as they hang, or all but them.
  Bitmap standingInPieces(const std::string& avatarStr, const Rectangle& part,
                          const std::vector<std::string>& parts, bool alone);
  Bitmap seated(const std::string& avatarStr);

  // For who throws up his arms: each of the ARMS as it hangs, to be turned about its shoulder in that
  // picture, and the seated figure without them.
  static constexpr Point ARM_JOINT{40, 30};
  Bitmap arm(const std::string& avatarStr, int side);
  Bitmap seatedWithoutArms(const std::string& avatarStr);

  // A picture's upper left square, cut to a disc as large as the icons. A small picture is enlarged.
  static Bitmap rounded(const Bitmap& picture, double stageScale);

 private:
  Bitmap drawStanding(const Rectangle& part);
  Bitmap drawSeated();

  double stageScale_;
  Clip standingHolder_, seatedHolder_;
  Avatar standing_, seated_;
};

}  // namespace quorbel
