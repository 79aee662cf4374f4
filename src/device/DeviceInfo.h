#pragma once

#include <span>
#include <string>

namespace quorbel {

// Facts about the device and its system.
class DeviceInfo {
 public:
  static std::string platform();  // "Linux", "Android", "iOS", "Windows", ...
  static std::string system();    // name and version of the system, then the hardware's id
  static std::string version();   // the system's version, such as "6.1.0"
  static bool hasDisplay();       // only on Linux the game may run without one
  static double mostMemory();     // the most megabytes that the game has held at once

  // Font files that the system may have: emoji first, then other scripts.
  static std::span<const char* const> fonts();

  static std::string programFolder();  // the folder in which the game is installed
  // Returns the folder in which the system wants a program of that name to keep its user's data. Makes the
  // folder if it is missing; returns "" if it can't be made.
  static std::string dataFolder(const std::string& program);
};

}  // namespace quorbel
