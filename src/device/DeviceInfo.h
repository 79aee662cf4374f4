#pragma once

#include <span>
#include <string>

namespace quorbel {

// What the device says about itself.
class DeviceInfo {
 public:
  static std::string platform();  // "Linux", "Android", "iOS", "Windows", ...
  static std::string system();    // name and version; on iOS it ends with the hardware id
  static std::string version();   // of the system alone
  static bool hasDisplay();       // only on Linux a program may run without one
  static double mostMemory();     // megabytes that this program has held at once

  // Files of its fonts that may be there: emoji first, then other scripts.
  static std::span<const char* const> fonts();

  static std::string programFolder();  // with what was installed beside the program
  // The player's own folder for a program of that name, where the system wants it; it is made.
  // Empty when there is none.
  static std::string dataFolder(const std::string& program);
};

}  // namespace quorbel
