#pragma once

#include <string>
#include <vector>

namespace quorbel {

// Finds the packaged pictures that suit this device, by their names.
class TextureSettings {
 public:
  // The end of the map's corridor. There is one picture for each place in the pattern of its wall, which
  // repeats after four levels.
  static constexpr const char* WALL_FIXES[] = {"wall_fix_0", "wall_fix_1", "wall_fix_2", "wall_fix_3"};

  static void init();  // after Config and Dimension
  static const std::string& GRAPHICS_PATH();
  static double scale();                                // pixels for each point of a picture
  static const std::vector<std::string>& mapNames();    // the wall of the map's corridor
  static std::vector<std::string> startUpNames();       // what the title screen needs
  static const std::vector<std::string>& levelNames();  // what else the map needs
  // Returns a path without ending for each name that has a picture.
  static std::vector<std::string> getTextureNames(const std::vector<std::string>& names);
};

}  // namespace quorbel
