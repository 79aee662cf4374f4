#pragma once

#include "device/Browser.h"

namespace quorbel {

// Starts the desktop's own opener. SDL would do that, too, but doesn't notice when there is none.
class DesktopBrowser : public Browser {
 public:
  bool open(const std::string& address) override;
};

}  // namespace quorbel
