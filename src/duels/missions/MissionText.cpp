#include "duels/missions/MissionText.h"

#include "core/TextUtils.h"
#include "core/TextsEnum.h"
#include "duels/missions/GainPointsWithAnswerModes.h"
#include "duels/missions/GoodAnswerInARowMission.h"
#include "duels/missions/GoodAnswersMission.h"
#include "ui/layout/Parts.h"

namespace quorbel {

std::string MissionText::taskOf(const MissionVO& mission) {
  const auto filled = [](const char* text, int number) {
    return TextUtils::filled(text, "[X]", std::to_string(number));
  };
  switch (mission.goal) {
    case GainPointsMission::TASK:
    case GainPointsWithAnswerModes::TASK:
      return filled(TextsEnum::MISSION_GAIN_POINTS, mission.amount_points);
    case GoodAnswerInARowMission::TASK:
      return filled(TextsEnum::MISSION_GOOD_ANSWER_IN_ROW, mission.amount_good_answers);
    case GoodAnswersMission::TASK:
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
  const bool hasTheme = mission.isOnTheme() && !mission.theme.empty();
  task_->text(taskOf(mission));
  theme_->text(mission.theme);
  themeCaption_->visible(hasTheme);
  theme_->visible(hasTheme);
  arrange();
}

}  // namespace quorbel
