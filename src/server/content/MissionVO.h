#pragma once

#include <string>
#include <vector>

#include "device/Value.h"

namespace quorbel {

// What a mission asks of the player and what it costs.
struct MissionVO {
  static constexpr int ORDINARY = 0, ON_THEME = 1;

  int id = 0;
  int type = ORDINARY;
  bool isOnTheme() const { return type == ON_THEME; }  // the theme is drawn when the mission is presented
  int goal = 0;  // 0 points, 1 right answers in a row, 2 right answers, 3 points with imposed answer modes
  int amount_questions = 0, amount_good_answers = 0, amount_points = 0;
  int timer = 0;  // seconds for the whole mission; 0: each question has its own countdown
  std::string description;
  int fails = 0;  // after so many failures the player may skip the mission
  int playCost = 0, skipCost = 0;
  std::vector<std::string> answer_modes;  // one per question: 1 DUO, 2 CARRE, 3 CASH; none: free choice
  std::string theme;
  int themeID = -1;  // -1 until a theme is drawn

  void fromObject(const Value& row);  // a row of table Mission with the three constants of missions
  void takeTheme(const Value& quiz);  // takes the theme of a quiz that was drawn
};

}  // namespace quorbel
