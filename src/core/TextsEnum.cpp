#include "core/TextsEnum.h"

#include <cctype>

#include "core/GameTypeEnum.h"

namespace quorbel {

std::string TextsEnum::getThemeSelectionText(int gender) {
  return gender == 2 ? CHAMPION_THEME_SELECTION_FEMALE : CHAMPION_THEME_SELECTION_MALE;
}

std::string TextsEnum::yourOpponentIn(const std::string& text) {
  std::string words = YOUR_OPPONENT;
  if (text.starts_with("[NAME]")) words[0] = char(std::toupper(words[0]));
  return words;
}

std::string TextsEnum::getChampionText(std::string text, int gameType) {
  const std::string champion = CHAMPION;
  const auto at = text.find(champion);
  if (gameType != GameTypeEnum::SUPER_CHAMPION || at == std::string::npos) return text;
  return text.replace(at, champion.size(), SUPER_CHAMPION);
}

}  // namespace quorbel
