#pragma once

#include <string>

#include "device/SystemService.h"

namespace quorbel {

// The system's backup of the files on this device.
class Backup : public SystemService<Backup> {
 public:
  virtual void exclude(const std::string& /*path*/) {}  // leaves a file or a folder out of the backup
};

}  // namespace quorbel
