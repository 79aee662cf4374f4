#include "core/TextsEnum.h"

namespace quorbel {

std::string TextsEnum::getThemeSelectionText(int gender) {
  return gender == 2 ? CHAMPION_THEME_SELECTION_FEMALE : CHAMPION_THEME_SELECTION_MALE;
}

std::string TextsEnum::getChampionText(std::string text, int gameType) {
  constexpr int SUPER_CHAMPION_DUEL = 2;
  const auto at = text.find("Champion");
  if (gameType == SUPER_CHAMPION_DUEL && at != std::string::npos) text.insert(at, "Super ");
  return text;
}

}  // namespace quorbel
