/*
 * Looks up advert ids in the settings under a key joined from system, device class and place,
 * ending for instance in ".tablet.ad_shop"; an empty entry falls back to "ad_reward" for the same
 * device class.
 */
#include "shop/adverts/AdUnit.h"

#include "core/Config.h"
#include "core/Dimension.h"
#include "core/Platform.h"

namespace quorbel {

std::string AdUnit::application() { return Config::setting(Platform::os() + ".adverts"); }

std::string AdUnit::of(const std::string& place) {
  const bool isTablet = Platform::isIOS() ? Platform::iosDeviceFamily() == "iPad" : Dimension::isTablet();
  const std::string device = Platform::os() + (isTablet ? ".tablet." : ".phone.");
  const std::string unit = Config::setting(device + place);
  return unit.empty() ? Config::setting(device + "ad_reward") : unit;
}

}  // namespace quorbel
