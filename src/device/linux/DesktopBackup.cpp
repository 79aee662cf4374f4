#include "device/linux/DesktopBackup.h"

#include <sys/xattr.h>

namespace quorbel {

// Folders on disks without attributes simply have none.
void DesktopBackup::exclude(const std::string& path) {
  ::setxattr(path.c_str(), "user.xdg.robots.backup", "false", 5, 0);
}

}  // namespace quorbel
