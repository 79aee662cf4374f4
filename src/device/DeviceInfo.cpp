#include "device/DeviceInfo.h"

#include <SDL_filesystem.h>
#include <SDL_platform.h>
#include <sys/resource.h>
#include <sys/utsname.h>

#include <cstdlib>
#include <memory>

namespace quorbel {

namespace {

// Without the slash at its end.
std::string folder(char* path) {
  const std::unique_ptr<char, void (*)(void*)> owned(path, SDL_free);
  const std::string text = path ? path : "./";
  return text.substr(0, text.size() - 1);
}

}  // namespace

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

bool DeviceInfo::hasDisplay() {
  return platform() != "Linux" || std::getenv("DISPLAY") || std::getenv("WAYLAND_DISPLAY");
}

double DeviceInfo::mostMemory() {
  rusage usage{};
  getrusage(RUSAGE_SELF, &usage);
  return double(usage.ru_maxrss) / 1024;
}

std::span<const char* const> DeviceInfo::fonts() {
  // Of Debian and of Android.
  static constexpr const char* FILES[] = {"/usr/share/fonts/truetype/noto/NotoColorEmoji.ttf",
                                          "/system/fonts/NotoColorEmoji.ttf",
                                          "/usr/share/fonts/truetype/dejavu/DejaVuSans.ttf",
                                          "/system/fonts/NotoNaskhArabic-Regular.ttf",
                                          "/usr/share/fonts/truetype/droid/DroidSansFallbackFull.ttf",
                                          "/system/fonts/NotoSansCJK-Regular.ttc"};
  return FILES;
}

std::string DeviceInfo::programFolder() { return folder(SDL_GetBasePath()); }

std::string DeviceInfo::dataFolder(const std::string& program) {
  constexpr const char* PLACE = "XDG_DATA_HOME";
  if (const char* set = std::getenv(PLACE); set && !*set) unsetenv(PLACE);  // SDL would take it for "/"
  char* path = SDL_GetPrefPath("", program.c_str());
  return path ? folder(path) : "";
}

}  // namespace quorbel
