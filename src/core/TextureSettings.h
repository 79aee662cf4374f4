#pragma once

#include <string>
#include <vector>

namespace quorbel {

// Finds the packaged pictures of this device by base name.
class TextureSettings {
 public:
  // The end of the map's corridor: the one of index level count mod 4.
  static constexpr const char* WALL_FIXES[] = {"wall_fix_0", "wall_fix_1", "wall_fix_2", "wall_fix_3"};

  static void init();  // after Config and Dimension
  static const std::string& GRAPHICS_PATH();
  static double scale();                                // pixels for each point of a picture
  static const std::vector<std::string>& mapNames();    // released while a game is played
  static std::vector<std::string> startUpNames();       // what the title consists of
  static const std::vector<std::string>& levelNames();  // what the map needs besides
  // Paths without their ending, one for each name that has a picture.
  static std::vector<std::string> getTextureNames(const std::vector<std::string>& names);
};

}  // namespace quorbel
