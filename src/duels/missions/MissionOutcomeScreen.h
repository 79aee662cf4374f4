#pragma once

#include "duels/missions/MissionStatusIcon.h"
#include "duels/results/OutcomeScreen.h"

namespace quorbel {

// Base of both screens that tell how a mission has ended. They show a tick or a cross above the title.
class MissionOutcomeScreen : public OutcomeScreen {
 public:
  MissionOutcomeScreen(Words words, int state) : OutcomeScreen(std::move(words)), state_(state) {}

 protected:
  void fill(Column& content) override {
    const auto icon = content.add(make<MissionStatusIcon>(state_));
    icon->star(roomy());
    hero_ = icon;
    popIn_->addHero(hero_);
    OutcomeScreen::fill(content);
  }

  void rejoice() override {
    hold(*hero_, ProudOwner::LEFT);  // the tick reaches out to the right
    OutcomeScreen::rejoice();
  }

 private:
  int state_;
};

}  // namespace quorbel
