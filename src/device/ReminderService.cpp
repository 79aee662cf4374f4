#include "device/ReminderService.h"

namespace quorbel {

namespace {
std::unique_ptr<ReminderService> service = std::make_unique<ReminderService>();
}

ReminderService& ReminderService::inst() { return *service; }
void ReminderService::use(std::unique_ptr<ReminderService> other) { service = std::move(other); }

}  // namespace quorbel
