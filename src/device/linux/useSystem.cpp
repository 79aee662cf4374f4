#include "device/useSystem.h"

#include <malloc.h>

#include "device/linux/DesktopBackup.h"
#include "device/linux/DesktopBrowser.h"
#include "device/linux/DesktopKeyRing.h"
#include "device/linux/DesktopMailbox.h"

namespace quorbel {

void useSystem() {
#ifdef __GLIBC__
  mallopt(M_ARENA_MAX, 2);
  mallopt(M_MMAP_THRESHOLD, 1 << 18);  // decoded pictures go back to the system when they are let go
#endif
  Backup::use(std::make_shared<DesktopBackup>());
  Browser::use(std::make_shared<DesktopBrowser>());
  KeyRing::use(std::make_shared<DesktopKeyRing>());
  Mailbox::use(std::make_shared<DesktopMailbox>());
}

}  // namespace quorbel
