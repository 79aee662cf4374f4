#include "duels/results/WinChampionScreenCustomFTUE.h"

namespace quorbel {

void WinChampionScreenCustomFTUE::build() {
  WinChampionScreen::build();
  tutorial_ = make<TutorialWinChampionScreenController>();
  tutorial_->textContainer = _creditsTF;
  tutorial_->iconContainer = reward_;
  tutorial_->returnBtn = _returnBtn;
  tutorial_->returnTouchHandler = [this] { returnHandler(); };
}

void WinChampionScreenCustomFTUE::appear() {
  tutorial_->appear();
  arrange();
  WinChampionScreen::appear();
}

void WinChampionScreenCustomFTUE::onAppearCompleteHandler() {
  WinChampionScreen::onAppearCompleteHandler();
  // Whoever has no button leaves with the guide's message. Without one there must be a way out.
  if (tutorial_->hasPopupForMethod("onAppearCompleteHandler") || _returnBtn->visible()) return;
  _returnBtn->visible(true);
  arrange();
  makeRoom();
}

void WinChampionScreenCustomFTUE::onStateChange() {
  WinChampionScreen::onStateChange();
  _adButton->visible(false);
  _adIcon->visible(false);
  arrangeWays();
}

}  // namespace quorbel
