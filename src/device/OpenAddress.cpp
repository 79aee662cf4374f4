#include "device/OpenAddress.h"

#include <algorithm>
#include <array>

#include "device/Browser.h"
#include "device/Log.h"

namespace quorbel {

namespace {
std::vector<std::string>* recorded = nullptr;
}

bool openAddress(const std::string& address) {
  constexpr std::array<std::string_view, 5> schemes{"http://", "https://", "mailto:", "market://",
                                                    "itms-apps://"};
  const bool known = std::any_of(schemes.begin(), schemes.end(),
                                 [&](std::string_view scheme) { return address.starts_with(scheme); });
  if (!known || std::any_of(address.begin(), address.end(), [](unsigned char c) { return c < ' '; })) {
    logLine("[OpenAddress], refused, " + address);
    return false;
  }
  if (recorded) {
    recorded->push_back(address);
    return true;
  }
  return Browser::inst().open(address);
}

void recordAddresses(std::vector<std::string>* list) { recorded = list; }

}  // namespace quorbel
