#include "device/AndroidBilling.h"

namespace quorbel {

namespace {
std::shared_ptr<AndroidBilling> billing;
}

AndroidBilling& AndroidBilling::inst() {
  if (!billing) billing = make<AndroidBilling>();
  return *billing;
}

void AndroidBilling::use(std::shared_ptr<AndroidBilling> other) { billing = std::move(other); }

}  // namespace quorbel
