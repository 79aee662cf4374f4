#include "device/IOSBilling.h"

namespace quorbel {

namespace {
std::shared_ptr<IOSBilling> billing;
}

IOSBilling& IOSBilling::inst() {
  if (!billing) billing = make<IOSBilling>();
  return *billing;
}

void IOSBilling::use(std::shared_ptr<IOSBilling> other) { billing = std::move(other); }

}  // namespace quorbel
