#include "core/TextsEnum.h"

namespace quorbel {

std::string TextsEnum::getThemeSelectionText(int gender) {
  return gender == 2 ? CHAMPION_THEME_SELECTION_FEMALE : CHAMPION_THEME_SELECTION_MALE;
}

std::string TextsEnum::getChampionText(std::string text, int gameType) {
  constexpr int SUPER_CHAMPION_DUEL = 2;
  const std::string champion = CHAMPION;
  const auto at = text.find(champion);
  if (gameType != SUPER_CHAMPION_DUEL || at == std::string::npos) return text;
  return text.replace(at, champion.size(), SUPER_CHAMPION);
}

}  // namespace quorbel
