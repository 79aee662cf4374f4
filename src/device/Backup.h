#pragma once

#include <string>

#include "device/SystemService.h"

namespace quorbel {

// The system's copies of what the player keeps on this device.
class Backup : public SystemService<Backup> {
 public:
  virtual void exclude(const std::string& /*path*/) {}  // what can be fetched again need not fill them
};

}  // namespace quorbel
