#pragma once

#include "core/Core.h"
#include "core/MainScreens.h"
#include "core/MapParams.h"
#include "core/NavigationNotes.h"
#include "news/BaseNews.h"

namespace quorbel {

// News that a level has opened. The row's button shows that level on the map.
class NewLevelNews : public BaseNews {
 public:
  void doAction() override {
    const int level = int(record().data["levelIndex"].integer());
    Core::sendNotification(ShowScreenNote(MainScreens::MAP, {MapParams::LEVEL(level)}));
  }

 protected:
  void parse(const Value&) override { show("Nouveau monde accessible", NewsActionStatus::HAS_ACTION); }
};

}  // namespace quorbel
