#include "profile/settings/TestTools.h"

#include "achievements/RemoteAchievementsManager.h"
#include "tutorial/Tutorial.h"
#include "ui/buttons/LabelScale9Button.h"

namespace quorbel {

void TestTools::build() {
  Column::build();
  static constexpr double HEIGHT = 40, LETTERS = 20, GAP = 6;
  const auto tool = [this](const char* label, void (*act)()) {
    auto made = make<LabelScale9Button>(label, "rect_white");
    made->labelsetup(Value::Map{{"fontSize", LETTERS}});
    made->width(WIDTH);
    made->height(HEIGHT);
    made->addEventListener(BaseButton::CLICK, {this, [act] { act(); }});
    return add(made, GAP);
  };
  skip_ = tool("Skip", [] { Tutorial::instance().skip(); });
  tool("Reset", [] {
    RemoteAchievementsManager::getInstance().reset();
    Tutorial::instance().resetToPhase();
  });
  refresh();
}

void TestTools::refresh() {
  skip_->visible(Tutorial::inProgress());
  arrange();
}

}  // namespace quorbel
