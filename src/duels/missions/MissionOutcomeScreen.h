#pragma once

#include <algorithm>

#include "core/Dimension.h"
#include "duels/missions/MissionStatusIcon.h"
#include "duels/results/OutcomeScreen.h"
#include "ui/Studio.h"

namespace quorbel {

// How a mission ended: its mark comes with it, above the title.
class MissionOutcomeScreen : public OutcomeScreen {
 public:
  MissionOutcomeScreen(Words words, int state) : OutcomeScreen(std::move(words)), state_(state) {}

 protected:
  void fill(Column& content) override {
    const double gap = state_ == MissionStatusIcon::ACCOMPLISHED ? low() : 0;
    const auto icon = content.add(make<MissionStatusIcon>(state_), gap);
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
  // On a low stage the floor begins further down; what is won stands on it, not before the stairs.
  static double low() {
    constexpr double USUAL = 472, SPRINGS = 1.4;  // of a page; they take back the rest
    return SPRINGS * std::max(0.0, Studio::floorEdge() / Dimension::relativeScale() - USUAL);
  }

  int state_;
};

}  // namespace quorbel
