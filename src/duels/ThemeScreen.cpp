#include "duels/ThemeScreen.h"

#include "notes/DuelNotes.h"
#include "notes/GameNotes.h"
#include "ui/Pictures.h"

namespace quorbel {

void ThemeScreen::build() {
  BaseScreen::build();
  param<Params>("data", [this](Params duel) { data(duel); });
}

void ThemeScreen::initializeContent() {
  auto page = make<DesignPage>();
  asset()->addChild(page);
  const char* panels[] = {"carre_blue", "carre_lilac"};
  for (int i = 0; i < 2; ++i) {
    const double top = page->pageHeight() * 0.24 + i * 260;
    owners_[i] = make<TextField>(460, 50, "", "DINAlternate-Bold", 30, 0xFFFFFF);
    themes_[i] = make<TextField>(460, 110, "", "DINAlternate-Bold", 44, 0xFFFFFF);
    for (const auto& field : {owners_[i], themes_[i]}) field->autoScale(true);
    auto ground = panel(panels[i], 520, 210);
    page->centre(*ground, top);
    page->centre(*owners_[i], top + 24);
    page->centre(*themes_[i], top + 76);
    for (const DisplayPtr& part : std::initializer_list<DisplayPtr>{ground, owners_[i], themes_[i]})
      page->addChild(part);
  }
}

void ThemeScreen::data(const Params& duel) {
  const auto themes = duel.get<std::vector<ThemeVO>>("themes");
  player_ = duel.get<int>("playerSelectedIndex", -1);
  opponent_ = duel.get<int>("opponentSelectedIndex", -1);
  if (player_ < 0) player_ = opponent_ == 0 ? 1 : 0;
  if (opponent_ < 0) opponent_ = player_ == 0 ? 1 : 0;

  const auto opponent = duel.get<PlayerPtr>(duel.has("champion") ? "champion" : "friend");
  owners_[0]->text("Votre thème");
  owners_[1]->text(opponent && !opponent->name().empty() ? opponent->name() : "Votre adversaire");
  const int chosen[] = {player_, opponent_};
  for (int i = 0; i < 2; ++i)
    themes_[i]->text(chosen[i] < int(themes.size()) ? themes[std::size_t(chosen[i])].label : "");
}

void ThemeScreen::onAppearCompleteHandler() {
  BaseScreen::onAppearCompleteHandler();
  clock()->delayCall({this, &ThemeScreen::complete}, SHOWN);
}

void ThemeScreen::complete() { sendNotification(SelectionThemesCompleteNote(player_, opponent_)); }

}  // namespace quorbel
