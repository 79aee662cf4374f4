/*
 * Tests the draws of questions, themes and quizzes, in which what was shown is held back until its
 * pool is used up. The tests fill the packaged database first and then open the content, as rows
 * added later wouldn't reach the working copy. Draws answer through callbacks, so duel() and
 * questions() wait for the answer and hand back plain ids that can be compared from draw to draw.
 */
#include <set>

#include "core/ContentRows.h"
#include "server/ServerTest.h"

namespace quorbel {

class DrawsTest : public ServerTest {
 protected:
  DrawsTest() : packaged_(emptyContent()) {}

  void quizz(int id, int theme) {
    // Several quizzes may share a theme, so a theme that is already there is passed over instead
    // of failing as a duplicate.
    packaged_->ask("INSERT OR IGNORE INTO Theme VALUES (?, 'T')", {theme});
    packaged_->ask("INSERT INTO Quizz VALUES (?, ?, 2, 1, 2, 3, 4, 5, 6, 0, '0')", {id, theme});
  }
  // Champion 3 plays theme 1, with `own` quizzes from 11 on; `others` from 21 on are of another theme.
  void champion(int own, int others) {
    // The numbers tell whose a quiz is: up to 20 it is the champion's own, above 20 it belongs to
    // the other theme. This holds for up to ten quizzes of its own.
    for (int i = 0; i < own; ++i) quizz(11 + i, 1);
    for (int i = 0; i < others; ++i) quizz(21 + i, 2);
    packaged_->ask("INSERT INTO ChampionTheme VALUES (1, 1, 3)");
  }
  std::vector<int> duel(DatabaseManager& content) {
    std::vector<int> ids;
    bool done = false;
    // The callback writes into variables of this function, so the wait below has to come before
    // the return.
    content.getQuizz(3, 2, 0, 0, {listener_.get(), [&](const auto&, const auto& quizzes) {
                                    for (const auto& quizz : quizzes) ids.push_back(quizz.id);
                                    done = true;
                                  }});
    EXPECT_TRUE(waitFor([&] { return done; }));
    return ids;
  }
  // Returns a set, so a question drawn twice within one draw makes the result smaller than the
  // number asked for.
  std::set<long> questions(DatabaseManager& content, int count) {
    std::set<long> ids;
    bool done = false;
    const auto mission = std::make_shared<MissionVO>();
    mission->amount_questions = count;
    content.getMissionQuestions(mission, 0, 0,
                                {listener_.get(), [&](const Database::Rows& rows, const auto&) {
                                   for (const auto& row : rows) ids.insert(row["id"].integer());
                                   done = true;
                                 }});
    EXPECT_TRUE(waitFor([&] { return done; }));
    return ids;
  }

  std::unique_ptr<Records> packaged_;
};

TEST_F(DrawsTest, QuestionsComeBackOnlyWhenTheirPoolIsUsedUp) {
  for (int id = 1; id <= 7; ++id) {
    packaged_->ask("INSERT INTO Question VALUES (?, '', '', '', '', 0, 0, '0')", {id});
  }
  const auto content = openContent();
  // Seven questions are asked for as 4 and 3. If one came twice, the merged set would be smaller
  // than 7. Afterwards the pool is used up, and 5 can be had again because the marks are released.
  auto seen = questions(*content, 4);
  seen.merge(questions(*content, 3));
  EXPECT_EQ(seen.size(), 7u);
  EXPECT_EQ(questions(*content, 5).size(), 5u) << "all are free again";
  EXPECT_EQ(questions(*content, 20).size(), 7u) << "no more exist";
}

TEST_F(DrawsTest, NoQuestionComesTwiceInARow) {
  for (int id = 1; id <= 3; ++id)
    packaged_->ask("INSERT INTO Question VALUES (?, '', '', '', '', 0, 0, '0')", {id});
  const auto content = openContent();
  std::set<long> last;
  // With three questions the pool runs out again and again. The risky draw is the one just after a
  // release, when the question shown last is free too. The empty set at the start differs from the
  // first draw.
  for (int i = 0; i < 30; ++i) {
    const auto next = questions(*content, 1);
    ASSERT_NE(next, last) << i;
    last = next;
  }
}

TEST_F(DrawsTest, AnEmptyPoolEndsEveryDraw) {
  const auto content = openContent();
  int answers = 0;
  // Adds 1 for an answer whose first part is empty. The draws pass different numbers of arguments,
  // hence the open list. Waiting for 4 shows that a draw without a result still calls back instead
  // of leaving the game waiting.
  const auto count = [&](const auto& first, const auto&...) { answers += first.empty(); };
  content->getQuestion(0, 0, 0, {listener_.get(), count});
  content->getMissionTheme(0, 0, {listener_.get(), count});
  content->getThemesForDD(2, 0, 0, {listener_.get(), count});
  content->getThemesForDA({1, 2, 3, 4}, 1, 2, 0, {listener_.get(), count});
  EXPECT_TRUE(duel(*content).empty());
  EXPECT_TRUE(waitFor([&] { return answers == 4; }));
}

TEST_F(DrawsTest, AChampionPlaysItsQuizzesInTurnAlsoAfterARestart) {
  champion(4, 6);
  auto content = openContent();
  std::vector<int> played;
  // Four quizzes of the champion's own are played in three rounds. Reopening the content before
  // every third duel falls at different places in a round, so the order must be stored and not
  // just held in memory.
  for (int i = 0; i < 12; ++i) {
    if (i % 3 == 2) content = openContent();
    const auto offered = duel(*content);
    ASSERT_EQ(std::set<int>(offered.begin(), offered.end()).size(), 4u);
    for (std::size_t k = 1; k < 4; ++k) EXPECT_GT(offered[k], 20) << "the champion's quizzes are held back";
    played.push_back(offered[0]);
    content->checkShownChampionsThemes(false, 3);
  }
  // A stretch of four duels must hold four different quizzes. Where a new round begins, its first
  // quiz may not be the one that ended the round before.
  for (std::size_t round = 0; round < 12; round += 4) {
    EXPECT_EQ(std::set<int>(&played[round], &played[round] + 4).size(), 4u);
    if (round) {
      EXPECT_NE(played[round], played[round - 1]);
    }
  }
}

TEST_F(DrawsTest, ABeatenChampionReleasesWhatItHasNotPlayed) {
  champion(4, 3);
  const auto content = openContent();
  // Two of the four own quizzes are played before the champion is beaten. The other two were held
  // back for it and must be free again afterwards, so the marks have to equal what was played.
  const std::set<int> played{duel(*content)[0], duel(*content)[0]};
  content->checkShownChampionsThemes(true, 3);
  std::set<int> shown;
  // Ids below 20 pick the champion's own quizzes, as the others were offered too and may have
  // marks.
  ContentRows::query("SELECT id FROM ShownQuizzes WHERE id < 20",
                     {listener_.get(),
                      [&](const Database::Rows& rows) {
                        for (const auto& row : rows) shown.insert(int(row["id"].integer()));
                      }},
                     {});
  ASSERT_TRUE(waitFor([&] { return !shown.empty(); }));
  EXPECT_EQ(shown, played);
  EXPECT_TRUE(Store::open("sochampionsQuizzes")->get("championsQuizzes").map().empty());
}

TEST_F(DrawsTest, TooFewOtherQuizzesAreFilledWithTheChampionsOwn) {
  // A duel needs four quizzes, but just one is of another theme, so all three of the champion's
  // own have to be offered beside it.
  champion(3, 1);
  const auto offered = duel(*openContent());
  EXPECT_EQ(std::set<int>(offered.begin(), offered.end()), (std::set{11, 12, 13, 21}));
}

// The player chooses among them. There are no more, champions hold back some of them, and the pool is used up
// again and again.
TEST_F(DrawsTest, ADuelOffersFourThemes) {
  constexpr int THEMES = 4;
  // Twenty quizzes are spread evenly: 100 gets theme 1, 103 theme 4 and 104 theme 1 again, which
  // gives five to a theme. The two champions share theme 2, so both hold back quizzes of it.
  for (int id = 0; id < 5 * THEMES; ++id) quizz(100 + id, 1 + id % THEMES);
  packaged_->ask("INSERT INTO ChampionTheme VALUES (1, 1, 3), (2, 2, 3), (3, 2, 4), (4, 3, 4)");
  const auto content = openContent();
  for (int i = 0; i < 60; ++i) {
    std::set<int> themes;
    const auto keep = [&](const auto& drawn) {
      for (const auto& theme : drawn) themes.insert(theme.id);
    };
    // The rounds alternate between champion 3, champion 4 and a draw without a champion. The
    // themes are the second part of this answer but the first part of the other one.
    if (i % 3 == 2)
      content->getThemesForDD(2, 0, 0,
                              {listener_.get(), [&](const auto&, const auto& drawn) { keep(drawn); }});
    else
      content->getQuizz(3 + i % 3, 2, 0, 0,
                        {listener_.get(), [&](const auto& drawn, const auto&) { keep(drawn); }});
    ASSERT_TRUE(waitFor([&] { return !themes.empty(); }));
    ASSERT_EQ(themes.size(), 4u) << "duel " << i;
  }
}

TEST_F(DrawsTest, AnAttackAlwaysHoldsTheThemesOfBothPlayers) {
  // Theme 1 has twenty quizzes and the others one each, numbered 102 to 104. Chance alone would
  // mostly draw theme 1 and miss the two themes that must be there.
  for (int id = 10; id < 30; ++id) quizz(id, 1);
  for (int theme = 2; theme <= 4; ++theme) quizz(100 + theme, theme);
  const auto content = openContent();
  for (int i = 0; i < 20; ++i) {
    std::vector<int> result;
    const auto keep = [&](const auto& quizzes, const auto&, const QuizzVO* own, const QuizzVO* other) {
      result = {int(quizzes.size()), own ? own->id : 0, other ? other->id : 0};
    };
    // The result is the number of quizzes, then the player's own and the other's: 104 is of theme
    // 4 and 103 of theme 3. Both themes have a single quiz, so it must be given again in all
    // twenty rounds although it was shown before.
    content->getThemesForDA({1, 2, 3, 4}, 3, 4, 0, {listener_.get(), keep});
    ASSERT_TRUE(waitFor([&] { return !result.empty(); }));
    EXPECT_EQ(result, (std::vector{4, 104, 103}));
  }
}

}  // namespace quorbel
