#pragma once

#include <string>

namespace quorbel {

// The operating system, and on iOS the device's model.
class Platform {
 public:
  static constexpr const char *OS_IOS = "ios", *OS_ANDROID = "android", *OS_WINDOWS = "windows",
                              *UNKNOWN = "unknow";

  static void init(const std::string& manufacturer, const std::string& system);
  // Returns one of the names above, or another system's own name in lower case.
  static const std::string& os() { return os_; }
  static const std::string& device() { return device_; }
  static const std::string& iosDeviceFamily() { return family_; }
  static bool isIOS() { return os_ == OS_IOS; }
  static bool isAndroid() { return os_ == OS_ANDROID; }
  static bool isWin() { return os_ == OS_WINDOWS; }

  // Groups of models that have settings of their own. Unknown phones and pods count as old ones.
  static bool isPod4GOrLess();
  static bool isPhone4OrLess();
  static bool isPhone5();
  static bool isHDIOSDevice();

 private:
  static std::string os_, device_, family_;
};

}  // namespace quorbel
