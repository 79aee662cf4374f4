/*
 * Fills a champion's record from one table row and picks his avatar: the pictures for the
 * resolution if the row names any, else the text of avatar_constructor, else the empty avatar.
 * parse() leaves isSuper as it was.
 */
#include "duels/ChampionVO.h"

#include <vector>

#include "core/Dimension.h"
#include "core/TextUtils.h"
#include "player/BasePlayerInfo.h"

namespace quorbel {

namespace {

// The round icon and the seated picture of this resolution, out of the four that the content names.
std::string pictures(const std::string& all, bool isSmall) {
  // Starts with one empty path, and each comma opens another, so an empty place still counts as a
  // position.
  std::vector<std::string> paths(1);
  for (const char c : all) {
    if (c == ',')
      paths.emplace_back();
    else
      paths.back() += c;
  }
  // Missing paths become empty and surplus ones are dropped: "a,b" gives "a,b" for the small size
  // and "," for the other.
  paths.resize(4);
  return isSmall ? paths[0] + "," + paths[1] : paths[2] + "," + paths[3];
}

}  // namespace

void ChampionVO::parse(const Value& row, const std::string& resolution) {
  const auto number = [&row](const char* column) { return int(row[column].integer()); };
  id = number("id");
  gender = number("gender");
  missionID = number("mission_id");
  name = TextUtils::readable(row["name"].text());
  low_min_score = number("low_min_score");
  low_max_score = number("low_max_score");
  medium_min_score = number("medium_min_score");
  medium_max_score = number("medium_max_score");
  high_min_score = number("high_min_score");
  high_max_score = number("high_max_score");
  const std::string images = row["avatar_images"].text(), drawn = row["avatar_constructor"].text();
  avatar = !images.empty()  ? pictures(images, resolution == Dimension::RESOLUTION_SD)
           : !drawn.empty() ? drawn
                            : BasePlayerInfo::EMPTY;
}

}  // namespace quorbel
