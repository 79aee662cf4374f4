#include "server/BonusEnum.h"

namespace quorbel {

namespace {

constexpr struct {
  const char *key, *name;
} BONUSES[] = {
    {"credits", "Crédits Question"},
    {"theme_choose", "C'est moi qui décide"},
    {"play_after_the_champion", "À vous l'honneur"},
    {"permanently_increased_limit", "Jauge de Question Ultime"},
    {"temporary_increased_limit", "Extension de jauge sur"},
    {"possibility_to_buy_access_to_the_next_level", "Passer au monde suivant"},
    {"sos_jeton", "SOS Jeton"},
};
static_assert(std::size(BONUSES) == BonusEnum::COUNT);

}  // namespace

int BonusEnum::getBonusTypeInt(const Value& key) {
  if (!key.isText()) return key.integer() == 1 || key.integer() == 2 ? int(key.integer()) : BTcredits;
  std::string text = key.text();
  if (const auto blank = text.find(' '); blank != text.npos) text.erase(blank, 1);
  if (text == "1" || text == "2") return text[0] - '0';
  for (int type = 0; type < COUNT; ++type)
    if (text == BONUSES[type].key) return type;
  return BTcredits;
}

std::string BonusEnum::getBonusName(int bonusType) {
  return bonusType >= 0 && bonusType < COUNT ? BONUSES[bonusType].name : "";
}

}  // namespace quorbel
