/*
 * Fills a mission from its database row and later gives it the theme of a drawn quiz.
 */
#include "server/content/MissionVO.h"

#include <sstream>

#include "core/GameConst.h"
#include "server/content/ThemeVO.h"

namespace quorbel {

void MissionVO::fromObject(const Value& row) {
  const auto number = [&row](const char* column) { return int(row[column].integer()); };
  id = number("id");
  type = number("type");
  goal = number("goal");
  timer = number("timer");
  amount_questions = number("amount_questions");
  amount_good_answers = number("amount_good_answers");
  amount_points = number("amount_points");
  description = row["description"].text();
  fails = number(GameConst::PARAM_MISSION_AMOUNT_FAILURES);
  playCost = number(GameConst::PARAM_COST_MISSION);
  skipCost = number(GameConst::PARAM_MISSION_AMOUNT_CREDITS);
  // Without this, filling the same object twice would add the new modes to the old ones.
  answer_modes.clear();
  std::istringstream modes(row["answer_modes"].text());
  // "1,3,2" becomes three modes in that order; an empty text gives none.
  for (std::string mode; std::getline(modes, mode, ',');) answer_modes.push_back(mode);
}

void MissionVO::takeTheme(const Value& quiz) {
  ThemeVO drawn;
  drawn.parse(quiz);
  // A themeID above 0 makes getMissionQuestions() read this theme's quiz instead of drawing one.
  themeID = drawn.id;
  theme = drawn.label;
}

}  // namespace quorbel
