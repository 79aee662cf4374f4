#include "duels/scores/CompareScoresScreen.h"

#include "core/NavigationNotes.h"
#include "ui/layout/DesignPage.h"
#include "ui/layout/Parts.h"

namespace quorbel {

void CompareScoresScreen::build() {
  BaseScreen::build();
  param<PlayerPtr>("player1", [this](PlayerPtr player) { player1(player); });
  param<PlayerPtr>("player2", [this](PlayerPtr player) { player2(player); });
  param("gameType", gameType_);
  param("nextScreenName", nextScreenName_);
  asset()->addTouchListener({this, [this](const Touch& touch) {
                               if (touch.phase == TouchPhase::Ended) goOn();
                             }});
}

void CompareScoresScreen::initializeContent() {
  auto page = make<DesignPage>();
  asset()->addChild(page);
  const auto content = page->column();
  content->spring();
  content->add(words("Résultats", styles::TITLE.white().sized(76), 600, 110));
  const char* panels[] = {"carre_blue", "carre_lilac"};
  for (int i = 0; i < 2; ++i) {
    auto lines = make<Column>();
    sides_[i].name = lines->add(words("", styles::BUTTON.white().sized(36), 460, 60));
    sides_[i].score = lines->add(words("", styles::NUMBER.white().sized(110), 460, 140));
    lines->arrange();
    content->add(boxed(lines, 500, 230, panels[i]), 30);
  }
  content->spring();
  content->arrange();
}

void CompareScoresScreen::show(int side, const PlayerPtr& player) {
  if (!player) return;
  sides_[side].player = player;
  const std::string name = player->name();
  sides_[side].name->text(!name.empty() ? name : side == 0 ? "Vous" : "Votre adversaire");
  sides_[side].score->text(std::to_string(player->score()));
}

void CompareScoresScreen::onAppearCompleteHandler() {
  BaseScreen::onAppearCompleteHandler();
  wait_ = clock()->delayCall({this, &CompareScoresScreen::goOn}, DELAY);
}

void CompareScoresScreen::goOn() {
  if (!wait_) return;  // not there yet, or gone already
  wait_->cancel();
  wait_ = nullptr;
  const auto& player = sides_[0].player;
  const auto& champion = sides_[1].player;
  const bool lost = nextScreenName_.starts_with("lose");
  const Params data{{"gameType", gameType_}, {"player", lost ? champion : player}, {"player2", champion}};
  sendNotification(ShowScreenNote(nextScreenName_, {{"data", data}}));
}

}  // namespace quorbel
