#include "device/DeviceInfo.h"

#include <SDL_platform.h>
#include <sys/utsname.h>

namespace quorbel {

std::string DeviceInfo::platform() { return SDL_GetPlatform(); }

std::string DeviceInfo::system() {
  utsname names{};
  if (uname(&names) != 0) return platform();
  return std::string(names.sysname) + " " + names.release + " " + names.machine;
}

std::string DeviceInfo::version() {
  utsname names{};
  return uname(&names) == 0 ? names.release : "";
}

}  // namespace quorbel
