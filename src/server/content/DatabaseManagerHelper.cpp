/*
 * Draws random content, marks it as shown and releases marks when too little is left. Questions
 * are handled here, with lastShown_ to keep the latest ones from returning at once; quizzes and
 * themes go through draws_, and attacks through an AttackDraw. setSQLConnection() has to come
 * before any draw, because it creates draws_. The marks are in the database, while queues_ and
 * lastShown_ last only as long as this object.
 */
#include "server/content/DatabaseManagerHelper.h"

#include <algorithm>
#include <iterator>
#include <stdexcept>

namespace quorbel {

void DatabaseManagerHelper::setSQLConnection(std::shared_ptr<Database> connection) {
  // queues_ and lastShown_ are kept when a new connection is set.
  draws_ = make<ContentDraws>(std::move(connection));
}

// ---- questions

void DatabaseManagerHelper::getQuestions(int type, int location, int specialTheme, int count,
                                         OnRows resultHandler) {
  // The same draw may run twice. If 10 are wanted and 7 come, those 7 are neither delivered nor
  // marked: marks are released and the draw is repeated. The second result is delivered even if it
  // is still short.
  const auto draw = StatementBuilder::buildQuestionSetStatement(type, location, specialTheme, count);
  const auto deliver = [this, resultHandler](const Rows& rows) {
    const auto ids = ContentDraws::idsOf(rows);
    // Sent before the handler is called, so a draw that the handler starts already finds these
    // marked.
    if (!rows.empty()) draws_->write(StatementBuilder::buildInsertIDQuestionsStatement(ids));
    lastShown_.insert(lastShown_.begin(), ids.begin(), ids.end());
    resultHandler(rows);
  };
  draws_->select(draw, [=, this](const Rows& rows) {
    if (int(rows.size()) >= count) return deliver(rows);
    draws_->select(StatementBuilder::buildIdQuestionSetStatement(type, location, specialTheme),
                   [=, this](const Rows& pool) {
                     // The release is sent before the repeated draw, which therefore sees it.
                     resetQuestions(ContentDraws::idsOf(pool), count);
                     draws_->select(draw, deliver);
                   });
  });
}

// The last ones stay marked, as far as there are others for the next game: none comes twice in a row.
void DatabaseManagerHelper::resetQuestions(std::vector<int> pool, int wanted) {
  constexpr int FEW = 10;
  lastShown_.resize(std::min<std::size_t>(lastShown_.size(), FEW));
  // Half of the surplus, rounded up, may stay marked. Of 12 questions with 5 wanted, 4 are spared
  // and 8 released; of 6, 1 is spared and exactly 5 remain; of 5 or fewer, none is spared.
  int spared = (int(pool.size()) - wanted + 1) / 2;
  // Runs from the newest to the oldest. An id from another pool removes nothing and so doesn't use
  // up the number to spare. What is taken out of the pool keeps its mark.
  for (const int id : lastShown_)
    if (spared > 0 && std::erase(pool, id) > 0) --spared;
  draws_->write(StatementBuilder::buildDeleteShownQuestionStatement(pool));
}

void DatabaseManagerHelper::getMissionTheme(int special_theme, int location, OnRows resultHandler) {
  draws_->gather(StatementBuilder::buildMissionThemeStatment(special_theme, location), 1, {}, {},
                 [this, resultHandler](const Rows& rows) {
                   draws_->markShown(rows);
                   resultHandler(rows);
                 });
}

// There are three ways: a type of 0 or less gets ordinary questions, a mission with a theme gets
// the quiz of that theme, and one without a theme gets a drawn quiz. The mission is handed back
// with the rows.
void DatabaseManagerHelper::getMissionQuestions(Mission mission, int type, int location, int specialTheme,
                                                OnMission resultHandler) {
  if (mission->type <= 0) {
    return getQuestions(type, location, specialTheme, mission->amount_questions,
                        {this, [=](const Rows& rows) { resultHandler(rows, mission); }});
  }
  if (mission->themeID > 0) {
    // The theme is settled already, so this is a plain read that marks nothing.
    return draws_->select(StatementBuilder::buildMissionQuizzStatement(*mission),
                          [=](const Rows& rows) { resultHandler(rows, mission); });
  }
  const auto draw = StatementBuilder::buildMissionQuizzAndThemeStatement(specialTheme, location);
  draws_->select(draw, [=, this](const Rows& rows) {
    if (!rows.empty()) {
      draws_->markShown(rows);
      return resultHandler(rows, mission);
    }
    // An empty draw clears the marks and is tried once more. If that finds nothing either, the
    // handler still gets the empty rows.
    draws_->resetShown();
    draws_->select(draw, [=](const Rows& any) { resultHandler(any, mission); });
  });
}

// ---- quizzes

void DatabaseManagerHelper::getQuizz(int championID, int step, int special_theme, int location,
                                     OnDuel resultHandler) {
  const auto all = StatementBuilder::buildChampionQuizzStatement(championID, step, special_theme, location);
  draws_->select(all, [=, this](const Rows& rows) {
    if (rows.empty()) {
      // The handler is answered before the throw, so the caller isn't left waiting.
      resultHandler({}, {});
      throw std::runtime_error("Error : Champion quizz setup is failed; championId value is " +
                               std::to_string(championID));
    }
    // Quizzes that have just been queued are marked although they haven't been played, which
    // reserves them for this champion until checkShownChampionsThemes() releases them.
    const auto queued = queues_.update(championID, rows);
    if (!queued.empty()) draws_->write(StatementBuilder::buildInsertIDQuizzesStatement(queued));
    const int played = queues_.next(championID);
    const auto isPlayed = [played](const Value& row) { return row["id"].integer() == played; };
    // The id from next() has to be among the rows that update() was given, as the search has no
    // answer for a miss.
    const Value own = *std::find_if(rows.begin(), rows.end(), isPlayed);
    const auto others = StatementBuilder::buildAdditionalQuizzesStatetment(step, special_theme, location,
                                                                           int(own["theme_id"].integer()));
    draws_->gather(others, DuelQuizzes::COUNT, {own}, rows, [=, this](Rows offered) {
      // Too little content: other quizzes of the champion fill the places.
      std::remove_copy_if(rows.begin(), rows.end(), std::back_inserter(offered), isPlayed);
      // If 2 were gathered and the champion has 3 quizzes, the other 2 make up the 4. If he has
      // only 2, there are 3 and the handler gets empty lists.
      if (offered.size() < DuelQuizzes::COUNT) return resultHandler({}, {});
      // Cut before marking, so that quizzes which aren't offered stay unmarked. The fillers are at
      // the end and go first.
      offered.resize(DuelQuizzes::COUNT);
      draws_->markShown(offered);
      DuelQuizzes duel(offered);
      duel.themes[0].owner = ThemeOwnerEnum::PLAYER;
      duel.themes[1].owner = ThemeOwnerEnum::AI;
      resultHandler(duel.themes, duel.quizzes);
    });
  });
}

void DatabaseManagerHelper::checkShownChampionsThemes(bool weWon, int championID) {
  // Unless the duel was won, the queue stays and the champion goes on with his next quiz.
  if (!weWon) return;
  const auto released = queues_.drop(championID);
  if (!released.empty()) draws_->write(StatementBuilder::buildDeleteShownQuizzesStatement(released));
}

// ---- duels between players

void DatabaseManagerHelper::getThemesForDD(int step, int special_theme, int location, OnDefence callback) {
  draws_->gather(StatementBuilder::buildThemesForDD(special_theme, location, step), DuelQuizzes::COUNT, {},
                 {}, [this, callback](const Rows& rows) {
                   // With fewer than four nothing is marked, as nothing is offered.
                   if (rows.size() < DuelQuizzes::COUNT) return callback({}, {});
                   draws_->markShown(rows);
                   const DuelQuizzes duel(rows);
                   // Quizzes come first here, but themes come first in getQuizz(); the two
                   // callback types differ in that order.
                   callback(duel.quizzes, duel.themes);
                 });
}

void DatabaseManagerHelper::getThemesForDA(const std::vector<int>& ids, int defender_theme_id,
                                           int attacker_theme_id, int location, OnAttack callback) {
  // No member holds the AttackDraw, so it has to stay alive by itself until it has called back.
  make<AttackDraw>(draws_, defender_theme_id, attacker_theme_id, location, std::move(callback))->start(ids);
}

}  // namespace quorbel
