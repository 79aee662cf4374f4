/*
 * Shows the names and scores of two players, one panel above the other, and moves on to the screen
 * named by its parameter after DELAY or when a touch ends. build() binds the parameters, and
 * show() fills the fields that initializeContent() has made. The delayed call in wait_ begins once
 * the screen has appeared, and its presence also tells goOn() that leaving is allowed.
 */
#include "duels/CompareScoresScreen.h"

#include "core/NavigationNotes.h"
#include "ui/Pictures.h"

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
  auto title = make<TextField>(600, 110, "Résultats", "Candice", 76, 0xFFFFFF);
  title->shadow({0x4A0B7A, 0.8, 4, 1, 0, 4});
  page->centre(*title, page->pageHeight() * 0.12);
  page->addChild(title);

  const char* panels[] = {"carre_blue", "carre_lilac"};
  for (int i = 0; i < 2; ++i) {
    auto side = make<Sprite>();
    auto ground = panel(panels[i], 500, 230);
    sides_[i] = {make<TextField>(460, 70, "", "DINAlternate-Bold", 36, 0xFFFFFF),
                 make<TextField>(460, 130, "", "DINAlternate-Bold", 110, 0xFFFFFF)};
    sides_[i].name->autoScale(true);
    sides_[i].name->place(20, 16);
    sides_[i].score->place(20, 82);
    for (const DisplayPtr& part : std::initializer_list<DisplayPtr>{ground, sides_[i].name, sides_[i].score})
      side->addChild(part);
    page->addChild(side);
    // The second panel stands 260 below the first; as each is 230 high, a gap of 30 remains.
    page->centre(*side, page->pageHeight() * 0.3 + i * 260);
  }
}

void CompareScoresScreen::show(int side, const PlayerPtr& player) {
  if (!player) return;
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
  // Clearing wait_ makes a second trigger, such as another touch while the screen is leaving,
  // return at once, so the note is sent once for each appearance.
  wait_ = nullptr;
  sendNotification(ShowScreenNote(nextScreenName_));
}

}  // namespace quorbel
