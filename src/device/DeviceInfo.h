#pragma once

#include <string>

namespace quorbel {

// What the device says about itself.
class DeviceInfo {
 public:
  static std::string platform();  // "Linux", "Android", "iOS", "Windows", ...
  static std::string system();    // name and version; on iOS it ends with the hardware id
  static std::string version();   // of the system alone
};

}  // namespace quorbel
