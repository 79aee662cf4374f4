#pragma once

#include "device/Backup.h"

namespace quorbel {

// Marks files that need no backup, in the way on which backup programs have agreed.
class DesktopBackup : public Backup {
 public:
  void exclude(const std::string& path) override;
};

}  // namespace quorbel
