#include "core/Platform.h"

#include <initializer_list>

#include "device/Utf8.h"
#include "device/contains.h"

namespace quorbel {

namespace {

constexpr struct {
  const char *hardware, *model;
} MODELS[] = {
    {"iPhone1,1", "iPhone1"},      {"iPhone1,2", "iPhone3G"}, {"iPhone2,1", "iPhone3GS"},
    {"iPhone3,1", "iPhone4"},      {"iPhone3,2", "iPhone4"},  {"iPhone3,3", "iPhone4"},
    {"iPhone4,1", "iPhone4s"},     {"iPhone5,1", "iPhone5"},  {"iPhone5,2", "iPhone5"},
    {"iPhone5,3", "iPhone5c"},     {"iPhone5,4", "iPhone5c"}, {"iPhone6,1", "iPhone5s"},
    {"iPhone6,2", "iPhone5s"},     {"iPhone7,2", "iPhone6"},  {"iPhone7,1", "iPhone6Plus"},
    {"iPhone8,2", "iPhone6sPlus"}, {"iPhone8,1", "iPhone6s"}, {"iPod1,1", "iPod1"},
    {"iPod2,1", "iPod2G"},         {"iPod3,1", "iPod3G"},     {"iPod4,1", "iPod4G"},
    {"iPod5,1", "iPod5G"},         {"iPad1,1", "iPad1"},      {"iPad2,1", "iPad2"},
    {"iPad2,2", "iPad2"},          {"iPad2,3", "iPad2"},      {"iPad2,4", "iPad2"},
    {"iPad3,1", "iPad3"},          {"iPad3,2", "iPad3"},      {"iPad3,3", "iPad3"},
    {"iPad3,4", "iPad3"},          {"iPad3,5", "iPad3"},      {"iPad3,6", "iPad3"},
    {"iPad4,1", "iPadAir"},        {"iPad4,2", "iPadAir"},    {"iPad4,3", "iPadAir"},
    {"iPad5,3", "iPadAir2"},       {"iPad5,4", "iPadAir2"},
};

bool isOneOf(const std::string& model, std::initializer_list<const char*> models) {
  return contains(models, model);
}

}  // namespace

std::string Platform::os_ = UNKNOWN, Platform::device_ = UNKNOWN, Platform::family_ = UNKNOWN;

void Platform::init(const std::string& manufacturer, const std::string& system) {
  device_ = family_ = UNKNOWN;
  os_ = Utf8::lower(manufacturer);
  for (const char* known : {OS_IOS, OS_ANDROID, OS_WINDOWS}) {
    if (os_.find(known) != std::string::npos) os_ = known;
  }
  if (!isIOS()) return;
  const std::string description = Utf8::lower(system);
  const auto has = [&](const char* word) { return description.find(word) != std::string::npos; };
  device_ = family_ = has("ipod") ? "iPod" : has("ipad") ? "iPad" : "iPhone";
  for (const auto& entry : MODELS) {
    if (system.find(entry.hardware) != std::string::npos) device_ = entry.model;
  }
}

bool Platform::isPod4GOrLess() { return family_ == "iPod" && device_ != "iPod5G"; }
bool Platform::isPhone4OrLess() {
  return isOneOf(device_, {"iPhone4", "iPhone3G", "iPhone3GS", "iPhone1", "iPhone"});
}
bool Platform::isPhone5() { return isOneOf(device_, {"iPhone5", "iPhone5s", "iPhone5c"}); }
bool Platform::isHDIOSDevice() { return isOneOf(device_, {"iPad3", "iPhone6Plus", "iPhone6sPlus"}); }

}  // namespace quorbel
