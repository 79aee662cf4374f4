#pragma once

#include "device/Backup.h"

namespace quorbel {

// Leaves the mark that backup programs agreed on.
class DesktopBackup : public Backup {
 public:
  void exclude(const std::string& path) override;
};

}  // namespace quorbel
