#include "duels/missions/MissionText.h"

#include "core/TextsEnum.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {

std::string filled(std::string text, int number) {
  return text.replace(text.find("[X]"), 3, std::to_string(number));
}

}  // namespace

std::string MissionText::taskOf(const MissionVO& mission) {
  switch (mission.goal) {
    case 0:
    case 3:
      return filled(TextsEnum::MISSION_GAIN_POINTS, mission.amount_points);
    case 1:
      return filled(TextsEnum::MISSION_GOOD_ANSWER_IN_ROW, mission.amount_good_answers);
    case 2:
      return filled(TextsEnum::MISSION_GOOD_ANSWER, mission.amount_good_answers);
    default:
      return "tâche est undefined";
  }
}

void MissionText::build() {
  constexpr TextStyle TASK = styles::BUTTON.sized(37);
  add(paragraph("OBJECTIF :", styles::CAPTION, width_));
  task_ = add(paragraph("", TASK, width_), 2);
  themeCaption_ = add(paragraph("SUR LE THÈME :", styles::CAPTION, width_), 16);
  theme_ = add(words("", TASK, width_, 46), 2);
}

void MissionText::vo(const MissionVO& mission) {
  const bool hasTheme = mission.type == 1 && !mission.theme.empty();
  task_->text(taskOf(mission));
  theme_->text(mission.theme);
  themeCaption_->visible(hasTheme);
  theme_->visible(hasTheme);
  arrange();
}

}  // namespace quorbel
