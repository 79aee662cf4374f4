#include "duels/results/LoseChampionScreenCustomFTUE.h"

#include "tutorial/overlay/GuidePanel.h"

namespace quorbel {

void LoseChampionScreenCustomFTUE::build() {
  LoseChampionScreen::build();
  tutorial_ = make<TutorialLoseChampionScreenController>();
  tutorial_->replayBtn = _replayBtn;
  tutorial_->returnBtn = _returnBtn;
  tutorial_->returnToMap = [this] { returnQuietly(); };
}

// All stands above the guide, until she has gone.
void LoseChampionScreenCustomFTUE::addButtons(Column& below) {
  constexpr double SEAT = 0.64;
  seat_->scale(SEAT);
  LoseChampionScreen::addButtons(below);
  below.add(make<Column>(0, GuidePanel::HEIGHT));
  scene_ = &below;
}

void LoseChampionScreenCustomFTUE::fillHerPlace() {
  constexpr double SECONDS = 0.6;
  if (!_replayBtn->visible() && !_returnBtn->visible()) return;  // he leaves with her
  clock()->tween(scene_, SECONDS, "easeInOut")->y(GuidePanel::HEIGHT / 2);
}

void LoseChampionScreenCustomFTUE::showWays() {
  tutorial_->appearHandler();
  _costV->visible(false);
  arrangeWays();
}

void LoseChampionScreenCustomFTUE::appear() {
  LoseChampionScreen::appear();
  scene_->y(0);
  showWays();
}

void LoseChampionScreenCustomFTUE::data(const Params& duel) {
  LoseChampionScreen::data(duel);
  showWays();
}

void LoseChampionScreenCustomFTUE::onAppearCompleteHandler() {
  LoseChampionScreen::onAppearCompleteHandler();
  const Value::Map champion{{"name", championName_}};
  const bool isTold = tutorial_->hasPopupForMethod("onAppearCompleteHandler", champion);
  crowd_->hearts(isTold ? Fans::NO_HEART : Fans::RISING_HEARTS);  // the guide comforts him instead
  // Whoever has no button leaves with the guide's message. Without one there must be a way out.
  if (!isTold && !_replayBtn->visible()) {
    _returnBtn->visible(true);
    arrangeWays();
  }
  tutorial_->pushCallback([this] { fillHerPlace(); });
}

void LoseChampionScreenCustomFTUE::replayBtnClickHandler() {
  if (tutorial_->canReplay()) LoseChampionScreen::replayBtnClickHandler();
}

}  // namespace quorbel
