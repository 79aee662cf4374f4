#include "achievements/AchEnum.h"
#include "achievements/Achievements.h"
#include "core/GameTypeEnum.h"
#include "levels/LevelManager.h"
#include "notes/BadgeNotes.h"
#include "notes/NewsNotes.h"
#include "notes/SettingsNotes.h"
#include "play/GameTest.h"
#include "tutorial/Tutorial.h"

namespace quorbel {

namespace {

using Words = std::vector<std::string>;
using Mode = AnswerTypeEnum;

constexpr int WRONG = 0, SUPER = -1;
constexpr std::int64_t MIDNIGHT = 1767225600000, MINUTE = 60000;

void letScore(ChampionVO& champion, int score) {
  for (auto limit : {&ChampionVO::low_min_score, &ChampionVO::low_max_score, &ChampionVO::medium_min_score,
                     &ChampionVO::medium_max_score, &ChampionVO::high_min_score, &ChampionVO::high_max_score})
    champion.*limit = score;
}

// The steps that the player holds: "tough 100".
Words held() {
  Words steps;
  for (const auto& vo : Achievements::instance().getOpened())
    if (vo->isReached())
      steps.push_back(vo->id.substr(vo->id.rfind('.') + 1) + " " + std::to_string(vo->target));
  std::ranges::sort(steps);
  return steps;
}

}  // namespace

class PlayedBadgesTest : public GameTest {
 protected:
  struct Duel {
    int level, champion;
    std::vector<int> modes;
    int against;  // the champion's score
    int minute;   // of the day
    Words earned;
  };
  void playDuel(const Duel& duel) {
    const auto level = LevelManager::instance().getLevel(duel.level);
    const bool isSuper = duel.champion == SUPER;
    letScore(*(isSuper ? level->superChampion : level->champions[std::size_t(duel.champion)]), duel.against);
    EnergyManager::instance().addFreeEnergy(20);
    Clock::setWall(MIDNIGHT + duel.minute * MINUTE);
    table_->modes = duel.modes;
    play([&] { Model::instance().preInitChampionGame(duel.level, duel.champion, isSuper); });
  }
};

TEST_F(PlayedBadgesTest, EachKindIsEarnedByPlaying) {
  const std::vector<int> duo{Mode::DUO}, cash{Mode::CASH}, carre{Mode::CARRE}, lost{WRONG};
  const Duel duels[] = {
      {1, 0, duo, 5, 60, {"bursar 1", "exterminatorchampion 1"}},
      {1, 1, cash, 29, 120, {"leastone 1", "meticulous 1", "perfecto 8"}},
      {1, SUPER, lost, 5, 180, {}},
      {1, SUPER, duo, 5, 240, {"headhunter 1", "peculiar 1"}},
      {2, SUPER, carre, 5, 300, {"directkill 1"}},
      {2, 2, duo, 5, 6 * 60, {"peculiar2 1", "perfecto 15", "time 1"}},
      {3, SUPER, duo, 5, 22 * 60, {"headhunter 3", "peculiar3 1", "perfecto 20", "time2 1"}},
  };
  Words before;
  for (const auto& duel : duels) {
    playDuel(duel);
    const Words now = held();
    Words earned;
    std::ranges::set_difference(now, before, std::back_inserter(earned));
    EXPECT_EQ(earned, duel.earned) << "level " << duel.level << ", champion " << duel.champion;
    before = now;
  }
  Achievements::forget();
  Store::forgetAll();
  EXPECT_EQ(held(), before);
}

// The guide leads a new player past the first champions before badges are counted.
TEST_F(PlayedBadgesTest, WhoeverBeatsEverybodyHasAllStepsOfIt) {
  constexpr int BEATEN_IN_PHASE[] = {6, 16, 19, 22, 23, 23, 24};  // of the tutorial; the super champion last
  const int levels = LevelManager::instance().levelsCount();
  for (int level = 1; level <= levels; ++level) {
    for (int champion = 0; champion < int(std::size(BEATEN_IN_PHASE)); ++champion) {
      Tutorial::instance().begin(level == 1 ? BEATEN_IN_PHASE[champion] : TutorialStep::COUNT_PHASES);
      const bool isSuper = champion == LevelProgress::DUEL;
      Achievements::instance().counting(
          {.type = AchOppEnum::CM_COUNTING_RESULT,
           .gameType = isSuper ? GameTypeEnum::SUPER_CHAMPION : GameTypeEnum::CHAMPION,
           .answerResult = true,
           .championInfo = {level, champion}});
    }
  }
  for (const auto& vo : Achievements::instance().getOpened()) {
    if (vo->id == AchEnum::exterminatorchampion || vo->id == AchEnum::headhunter) {
      EXPECT_TRUE(vo->isReached()) << vo->description << ", but there are only " << vo->value;
    }
  }
}

TEST_F(PlayedBadgesTest, WhatIsEarnedIsAnnouncedUntilItIsSeen) {
  struct Ear : Core {
    int news = 0, marks = 0;
    void build() override {
      listen([this](const AddLocalNewsNote& note) { news += note.newsType == AddLocalNewsNote::BADGE; });
      listen<ShowExclamPointOnSettingsNote>([this] { ++marks; });
    }
  };
  const auto ear = make<Ear>();
  const auto isNew = [] {
    int marked = 0;
    for (const auto& vo : Achievements::instance().getOpened()) marked += vo->showExclam;
    return marked;
  };
  playDuel({1, 0, {Mode::DUO}, 5, 60, {}});
  EXPECT_EQ(ear->news, 1);
  EXPECT_GE(ear->marks, 1);
  Achievements::forget();
  Store::forgetAll();
  EXPECT_EQ(isNew(), 2);
  EXPECT_EQ(isNew(), 0);
  ear->marks = 0;
  playDuel({1, 0, {WRONG}, 5, 60, {}});
  EXPECT_EQ(ear->marks, 0);
}

// The game was killed in the middle of a duel, after the eighth right answer in a row.
TEST_F(PlayedBadgesTest, WhatWasReachedJustBeforeTheEndIsNew) {
  for (int i = 0; i < 8; ++i)
    Achievements::instance().counting({.type = AchOppEnum::CM_QUESTION_COMPLETE, .isRight = true});
  Achievements::forget();
  Store::forgetAll();
  for (const bool isNew : {true, false}) {
    const auto opened = Achievements::instance().getOpened();
    EXPECT_EQ(opened.back()->target, 8);
    EXPECT_EQ(opened.back()->showExclam, isNew);
  }
}

TEST_F(PlayedBadgesTest, ADuelThatWasLeftDoesNotSpoilTheNext) {
  table_->modes = {};
  EnergyManager::instance().addFreeEnergy(20);
  Model::instance().preInitChampionGame(1, 0);
  until([&] { return !table_->log.empty() && table_->log.back() == "question 0"; });
  Core::sendNotification(QuestionCompleteNote(Mode::DUO, false));
  Model::instance().leaveGame();
  playDuel({1, 0, {Mode::CASH}, 5, 60, {}});
  const Words now = held();
  for (const char* badge : {"meticulous 1", "leastone 1"})
    EXPECT_EQ(std::ranges::count(now, badge), 1) << badge;
}

}  // namespace quorbel
