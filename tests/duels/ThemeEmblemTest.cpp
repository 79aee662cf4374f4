#include "duels/themes/themeEmblem.h"

#include <gtest/gtest.h>

#include <fstream>
#include <map>

namespace quorbel {

// Only the themes of one section of the list can be offered together.
TEST(ThemeEmblemTest, DiffersFromAllThatCanStandBesideIt) {
  std::ifstream themes("assets/content/themes.txt");
  std::map<std::string, std::string> section;
  int known = 0;
  for (std::string line; std::getline(themes, line);) {
    if (line.empty()) section.clear();
    if (line.empty() || line[0] == '#') continue;
    const std::string theme = line.substr(line.find(' ') + 1), emblem = themeEmblem(theme);
    const auto [other, isNew] = section.emplace(emblem, theme);
    EXPECT_TRUE(isNew) << theme << " and " << other->second << " have " << emblem;
    EXPECT_NE(emblem, "emblem_question") << theme;
    ++known;
  }
  EXPECT_GT(known, 30);
}

}  // namespace quorbel
