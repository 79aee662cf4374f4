#include "app/development/pretendServices.h"

#include "core/Config.h"
#include "device/PushService.h"
#include "device/ReminderService.h"
#include "shop/store/DevelopmentStore.h"
#include "social/network/DevelopmentNetwork.h"

namespace quorbel {

namespace {

struct Reminders : ReminderService {
  bool isSupported() const override { return true; }
};

struct Pushes : PushService {
  bool isSupported() const override { return true; }
};

}  // namespace

void pretendServices(bool forScript) {
  DevelopmentStore::open();
  Config::pretendsServer = true;
  DevelopmentNetwork::unlessPlanned(forScript ? "fails" : "friends");
  ReminderService::use(std::make_shared<Reminders>());
  PushService::use(std::make_shared<Pushes>());
}

}  // namespace quorbel
