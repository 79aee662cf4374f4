#pragma once

#include "duels/missions/MissionStatusIcon.h"
#include "duels/results/OutcomeScreen.h"

namespace quorbel {

// How a mission ended: its mark pops in above the title.
class MissionOutcomeScreen : public OutcomeScreen {
 public:
  MissionOutcomeScreen(Words words, int state) : OutcomeScreen(std::move(words)), state_(state) {}

 protected:
  void fill(Column& content) override {
    const auto icon = content.add(make<MissionStatusIcon>(state_));
    if (state_ == MissionStatusIcon::ACCOMPLISHED) icon->standOn(picture("podium", 0.76));
    hero_ = icon;
    hero_->scale(MissionStatusIcon::ALONE * roomy());
    popIn_->add(hero_);
    OutcomeScreen::fill(content);
  }

 private:
  int state_;
};

}  // namespace quorbel
