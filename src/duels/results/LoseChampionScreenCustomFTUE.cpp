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

// All stands above the guide.
void LoseChampionScreenCustomFTUE::addButtons(Column& below) {
  constexpr double SEAT = 0.64;
  seat_->scale(SEAT);
  crowd_->hasHeart = false;  // it is the guide who comforts him
  LoseChampionScreen::addButtons(below);
  below.add(make<Column>(0, GuidePanel::HEIGHT));
}

void LoseChampionScreenCustomFTUE::showWays() {
  tutorial_->appearHandler();
  _costV->visible(false);
  arrangeWays();
}

void LoseChampionScreenCustomFTUE::appear() {
  LoseChampionScreen::appear();
  showWays();
}

void LoseChampionScreenCustomFTUE::data(const Params& duel) {
  LoseChampionScreen::data(duel);
  showWays();
}

void LoseChampionScreenCustomFTUE::onAppearCompleteHandler() {
  LoseChampionScreen::onAppearCompleteHandler();
  const Params champion{{"name", _data.get<std::string>("player2Name")}};
  // Whoever has no button leaves with the guide's message. Without one there must be a way out.
  if (tutorial_->hasPopupForMethod("onAppearCompleteHandler", champion) || _replayBtn->visible()) return;
  _returnBtn->visible(true);
  arrangeWays();
}

void LoseChampionScreenCustomFTUE::replayBtnClickHandler() {
  if (tutorial_->canReplay()) LoseChampionScreen::replayBtnClickHandler();
}

}  // namespace quorbel
