#include "duels/themes/ThemeScreen.h"

#include "notes/DuelNotes.h"
#include "notes/GameNotes.h"
#include "ui/layout/DesignPage.h"
#include "ui/layout/Parts.h"

namespace quorbel {

void ThemeScreen::build() {
  BaseScreen::build();
  param<Params>("data", [this](Params duel) { data(duel); });
}

void ThemeScreen::initializeContent() {
  auto page = make<DesignPage>();
  asset()->addChild(page);
  const auto content = page->column();
  const char* panels[] = {"carre_blue", "carre_lilac"};
  content->spring();
  for (int i = 0; i < 2; ++i) {
    auto lines = make<Column>();
    owners_[i] = lines->add(words("", styles::TEXT.white(), 460, 44));
    themes_[i] = lines->add(words("", styles::BUTTON.white().sized(44), 460, 110));
    lines->arrange();
    content->add(boxed(lines, 520, 210, panels[i]), 40);
  }
  content->spring();
  content->arrange();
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
