#pragma once

#include "device/Browser.h"

namespace quorbel {

// Starts the desktop's own program for opening addresses. SDL would do that, too, but doesn't notice when the
// program is missing.
class DesktopBrowser : public Browser {
 public:
  bool open(const std::string& address) override;
};

}  // namespace quorbel
