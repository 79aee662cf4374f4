#pragma once

#include "core/Controller.h"
#include "core/NavigationNotes.h"
#include "news/BaseNews.h"

namespace quorbel {

class BadgeNews : public BaseNews {
 public:
  void doAction() override { Controller::getInstance().deliver(ShowScreenNote("AchievementSceen2")); }

 protected:
  void parse(const Value&) override { show("Nouveau badge débloqué", NewsActionStatus::HAS_ACTION); }
};

}  // namespace quorbel
