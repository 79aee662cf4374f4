#include "device/PushService.h"

namespace quorbel {

namespace {
std::unique_ptr<PushService> service = std::make_unique<PushService>();
}

PushService& PushService::inst() { return *service; }
void PushService::use(std::unique_ptr<PushService> other) { service = std::move(other); }

}  // namespace quorbel
