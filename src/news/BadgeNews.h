#pragma once

#include "core/Core.h"
#include "core/MainScreens.h"
#include "core/NavigationNotes.h"
#include "news/BaseNews.h"

namespace quorbel {

// News that the player has earned a badge. The row's button leads to the badges.
class BadgeNews : public BaseNews {
 public:
  void doAction() override { Core::sendNotification(ShowScreenNote(MainScreens::BADGES)); }

 protected:
  void parse(const Value&) override { show("Nouveau badge débloqué", NewsActionStatus::HAS_ACTION); }
};

}  // namespace quorbel
