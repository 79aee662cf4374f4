#include "GameTest.h"
#include "core/GameTypeEnum.h"
#include "levels/ProgressManager.h"

using namespace quorbel;

namespace {

class MissionGamesTest : public GameTest {
 protected:
  void define(int position, int champion) {
    const LevelPtr level = LevelSystem::inst().getLevel(position);
    bool known = false;
    missions_.intiMissions(level->misisons(), {table_.get(), [&] { known = true; }});
    until([&] { return known; });
    const int id = level->champions[std::size_t(champion)]->missionID;
    missions_.defineCurrentMission(missions_.getMission(id), position, champion);
  }
  std::string playMission() {
    const auto progress = missions_.currentMission()->progress();
    return play([&] { Model::instance().preInitMissionGame(progress->level, progress->champion); }).back();
  }
  // Opens the offer as a touch on the golden sign does; answers the theme that it names.
  std::string offer() {
    table_->log.clear();
    missions_.showMissionInfoPopup(0, 0);
    until([&] { return !table_->log.empty(); });
    EXPECT_EQ(table_->log, std::vector<std::string>{"MissionInfoPopup"});
    return missions_.currentMission()->mission()->theme;
  }

  Missions& missions_ = ProgressManager::missions();
};

TEST_F(MissionGamesTest, EveryMissionCanBeWonAndLost) {
  int played = 0;
  for (int position = 1; position <= LevelSystem::inst().levelsCount(); ++position) {
    for (int champion = 0; champion < Constants::CHAMPIONS_COUNT_IN_LEVEL; ++champion) {
      if (LevelSystem::inst().getLevel(position)->champions[std::size_t(champion)]->missionID <= 0) continue;
      ++played;
      define(position, champion);
      const auto mission = missions_.currentMission()->mission();
      EnergyManager::instance().addFreeEnergy(20);
      table_->modes = {0};
      EXPECT_EQ(playMission(), "LoseMissionScreen") << mission->description;
      table_->modes = {AnswerTypeEnum::CASH};
      if (!mission->answer_modes.empty()) table_->modes.clear();
      for (const auto& mode : mission->answer_modes) table_->modes.push_back(std::stoi(mode));
      EXPECT_EQ(playMission(), "WinMissionScreen") << mission->description;
      EXPECT_EQ(missions_.currentMission()->progress()->progress, MissionProgressVO::ACCOMPLISHED);
    }
  }
  EXPECT_EQ(played, 18);
}

TEST_F(MissionGamesTest, AThemeIsKeptUntilItIsPlayed) {
  define(2, 4);
  const std::string theme = offer();
  EXPECT_FALSE(theme.empty());
  define(2, 4);  // the level was opened again
  EXPECT_EQ(offer(), theme);
  EXPECT_EQ(SORepository("missions").load()["missionData"]["theme"].text(), theme);
}

TEST_F(MissionGamesTest, TheThemeThatIsOfferedIsTheOnePlayed) {
  define(2, 4);
  missions_.showMissionInfoPopup(0, 0);
  const std::string theme = offer();  // the sign was touched twice
  frames(1);
  EXPECT_EQ(missions_.currentMission()->mission()->theme, theme);
  EXPECT_EQ(table_->log.size(), 1);
}

TEST_F(MissionGamesTest, WithoutAThemeAMissionHasOrdinaryQuestions) {
  define(2, 4);
  sql("DELETE FROM Quizz");
  EXPECT_EQ(offer(), "");
  table_->modes = {AnswerTypeEnum::CASH};
  EXPECT_EQ(playMission(), "WinMissionScreen");
}

}  // namespace
