#include "duels/missions/LoseMissionScreen.h"

#include "core/Constants.h"
#include "core/NavigationNotes.h"
#include "duels/missions/MissionSkipPopup.h"
#include "notes/GameNotes.h"
#include "ui/CostView.h"

namespace quorbel {

namespace {
constexpr double LETTERS = 36;  // one long word
}

void LoseMissionScreen::build() {
  MissionOutcomeScreen::build();
  param(DATA, [this](const Params& game) { data(game); });
}

void LoseMissionScreen::addButtons(Column& below) {
  const auto replay = [this] { choose([this] { startGame(QuestionReplayNote()); }); };
  const auto again = below.add(bigButton(TextsEnum::RESTART, {this, replay}, roomy()));
  again->fontSize(LETTERS * roomy());
  again->animated(true);
  CostView::on(*again)->text(Constants::getGameConst(GameConst::PARAM_COST_MISSION).text());
  skip_ = below.add(button(TextsEnum::SKIP, 400, {this, &LoseMissionScreen::offerSkip}), 24);
  const auto back = below.add(button(TextsEnum::RETURN, 210, {this, &LoseMissionScreen::returnHandler}), 24);
  for (const auto& white : {skip_, back}) white->scale(roomy());
}

void LoseMissionScreen::data(const Params& game) {
  progress_ = game.get(PROGRESS);
  skip_->visible(progress_ && progress_->canSkip);
  arrange();
}

// The other buttons stay: the player may think better of it.
void LoseMissionScreen::offerSkip() {
  if (!press()) return;  // he is on his way already
  addListeners();
  sendNotification(ShowPopupNote(MissionSkipPopup::NAME,
                                 {MissionSkipPopup::PROGRESS(progress_),
                                  MissionSkipPopup::CALLBACK({this, &LoseMissionScreen::returnHandler})}));
}

}  // namespace quorbel
