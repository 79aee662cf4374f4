#include "server/DatabaseManagerHelper.h"

#include <algorithm>
#include <stdexcept>

#include "core/Logger.h"

namespace quorbel {

namespace {

constexpr std::size_t DUEL_QUIZZES = 4;

std::vector<int> idsOf(const Database::Rows& rows) {
  std::vector<int> ids;
  for (const auto& row : rows) ids.push_back(int(row["id"].integer()));
  return ids;
}

int themeOf(const Value& row) { return int(row["theme_id"].integer()); }

void append(Database::Rows& rows, const Database::Rows& more) {
  rows.insert(rows.end(), more.begin(), more.end());
}

struct Duel {
  DatabaseManagerHelper::Themes themes;
  DatabaseManagerHelper::Quizzes quizzes;

  explicit Duel(const Database::Rows& rows) : themes(rows.size()), quizzes(rows.size()) {
    for (std::size_t i = 0; i < rows.size(); ++i) {
      themes[i].parse(rows[i]);
      quizzes[i].fromObj(rows[i]);
    }
  }
};

}  // namespace

void DatabaseManagerHelper::select(const DBStatement& statement, Next next) {
  statement.run(*connection_, {this, [next](const Rows& rows) { next(rows); }},
                {this, [next](const SqlError& error) {
                   Logger::log("[DBHelper]", "Error message: " + error.message,
                               "Error details: " + error.details);
                   next({});
                 }});
}

void DatabaseManagerHelper::write(const DBStatement& statement) {
  select(statement, [](const Rows&) {});
}

// ---- questions

void DatabaseManagerHelper::getQuestions(int type, int location, int specialTheme, int count,
                                         OnRows resultHandler) {
  const auto draw = StatementBuilder::buildQuestionSetStatement(type, location, specialTheme, count);
  const auto deliver = [this, resultHandler](const Rows& rows) {
    if (!rows.empty()) write(StatementBuilder::buildInsertIDQuestionsStatement(idsOf(rows)));
    resultHandler(rows);
  };
  select(draw, [=, this](const Rows& rows) {
    if (int(rows.size()) >= count) return deliver(rows);
    resetQuestions(type, location, specialTheme, [=, this] { select(draw, deliver); });
  });
}

void DatabaseManagerHelper::resetQuestions(int type, int location, int specialTheme,
                                           std::function<void()> next) {
  select(StatementBuilder::buildIdQuestionSetStatement(type, location, specialTheme),
         [this, next](const Rows& pool) {
           write(StatementBuilder::buildDeleteShownQuestionStatement(idsOf(pool)));
           next();
         });
}

void DatabaseManagerHelper::getMissionTheme(int special_theme, int location, OnRows resultHandler) {
  gatherQuizzes(StatementBuilder::buildMissionThemeStatment(special_theme, location), 1, {},
                [this, resultHandler](const Rows& rows) {
                  addShownQuizz(rows);
                  resultHandler(rows);
                });
}

void DatabaseManagerHelper::getMissionQuestions(Mission mission, int type, int location, int specialTheme,
                                                OnMission resultHandler) {
  if (mission->type <= 0) {
    return getQuestions(type, location, specialTheme, mission->amount_questions,
                        {this, [=](const Rows& rows) { resultHandler(rows, mission); }});
  }
  if (mission->themeID > 0) {
    return select(StatementBuilder::buildMissionQuizzStatement(*mission),
                  [=](const Rows& rows) { resultHandler(rows, mission); });
  }
  const auto draw = StatementBuilder::buildMissionQuizzAndThemeStatement(specialTheme, location);
  select(draw, [=, this](const Rows& rows) {
    if (!rows.empty()) {
      addShownQuizz(rows);
      return resultHandler(rows, mission);
    }
    resetQuizzes({});
    select(draw, [=](const Rows& any) { resultHandler(any, mission); });
  });
}

// ---- quizzes

void DatabaseManagerHelper::addShownQuizz(const Rows& rows) {
  if (!rows.empty()) write(StatementBuilder::buildInsertIDQuizzesStatement(idsOf(rows)));
}

void DatabaseManagerHelper::resetQuizzes(const Rows& except) {
  write(StatementBuilder::buildDeleteShownQuizzesStatement());
  addShownQuizz(except);
}

// Draws until there are `count`; when the quizzes not shown run out, all but `except` are available again.
void DatabaseManagerHelper::gatherQuizzes(const DBStatement& draw, std::size_t count, Rows except,
                                          Next next) {
  const auto deliver = [=](Rows rows) {
    rows.resize(std::min(rows.size(), count));
    next(std::move(rows));
  };
  select(draw, [=, this](const Rows& first) {
    if (first.size() >= count) return deliver(first);
    auto kept = except;
    append(kept, first);
    resetQuizzes(kept);
    select(draw, [=](const Rows& second) {
      auto rows = first;
      append(rows, second);
      deliver(std::move(rows));
    });
  });
}

void DatabaseManagerHelper::getQuizz(int championID, int step, int special_theme, int location,
                                     OnDuel resultHandler) {
  const auto own = StatementBuilder::buildChampionQuizzStatement(championID, step, special_theme, location);
  const auto others = StatementBuilder::buildAdditionalQuizzesStatetment(step, special_theme, location);
  select(own, [=, this](const Rows& rows) {
    if (rows.empty()) {
      resultHandler({}, {});
      throw std::runtime_error("Error : Champion quizz setup is failed; championId value is " +
                               std::to_string(championID));
    }
    const auto queued = queues_.update(championID, rows);
    if (!queued.empty()) write(StatementBuilder::buildInsertIDQuizzesStatement(queued));
    const int played = queues_.next(championID);
    const auto isPlayed = [played](const Value& row) { return row["id"].integer() == played; };
    gatherQuizzes(others, DUEL_QUIZZES - 1, rows, [=, this](const Rows& drawn) {
      Rows offered{*std::find_if(rows.begin(), rows.end(), isPlayed)};
      append(offered, drawn);
      // Too little content: other quizzes of the champion fill the places.
      std::remove_copy_if(rows.begin(), rows.end(), std::back_inserter(offered), isPlayed);
      if (offered.size() < DUEL_QUIZZES) return resultHandler({}, {});
      offered.resize(DUEL_QUIZZES);
      addShownQuizz(offered);
      Duel duel(offered);
      duel.themes[0].owner = ThemeOwnerEnum::PLAYER;
      duel.themes[1].owner = ThemeOwnerEnum::AI;
      resultHandler(duel.themes, duel.quizzes);
    });
  });
}

void DatabaseManagerHelper::checkShownChampionsThemes(bool weWon, int championID) {
  if (!weWon) return;
  const auto released = queues_.drop(championID);
  if (!released.empty()) write(StatementBuilder::buildDeleteShownQuizzesStatement(released));
}

// ---- duels between players

void DatabaseManagerHelper::getThemesForDD(int step, int special_theme, int location, OnDefence callback) {
  gatherQuizzes(StatementBuilder::buildThemesForDD(special_theme, location, step), DUEL_QUIZZES, {},
                [this, callback](const Rows& rows) {
                  if (rows.size() < DUEL_QUIZZES) return callback({}, {});
                  addShownQuizz(rows);
                  const Duel duel(rows);
                  callback(duel.quizzes, duel.themes);
                });
}

void DatabaseManagerHelper::getThemes(const std::vector<int>& ids, int location, OnRows callback,
                                      Database::OnError errorCallback) {
  StatementBuilder::buildSelectThemesByID(ids, location)
      .run(*connection_, std::move(callback), std::move(errorCallback));
}

struct DatabaseManagerHelper::Attack {
  int defender, attacker, location;
  OnAttack callback;
  std::vector<int> wanted;  // themes still to look at, the most important first
  Rows rows;

  bool has(int theme) const {
    return std::any_of(rows.begin(), rows.end(), [&](const Value& row) { return themeOf(row) == theme; });
  }

  // In place of a row whose theme is there twice, else in a free place.
  void put(const Value& quizz) {
    for (auto row = rows.begin(); row != rows.end(); ++row) {
      if (std::any_of(rows.begin(), row,
                      [&](const Value& other) { return themeOf(other) == themeOf(*row); })) {
        *row = quizz;
        return;
      }
    }
    if (rows.size() < DUEL_QUIZZES) rows.push_back(quizz);
  }
};

void DatabaseManagerHelper::getThemesForDA(const std::vector<int>& ids, int defender_theme_id,
                                           int attacker_theme_id, int location, OnAttack callback) {
  auto attack = std::make_shared<Attack>(Attack{defender_theme_id, attacker_theme_id, location, callback});
  attack->wanted = {attacker_theme_id, defender_theme_id};
  attack->wanted.insert(attack->wanted.end(), ids.begin(), ids.end());
  select(StatementBuilder::buildSelectThemesByID(ids, location), [this, attack](Rows rows) {
    attack->rows = std::move(rows);
    completeAttack(attack);
  });
}

// Four random quizzes may miss a theme of the duel: one quiz of each missing theme takes its place.
void DatabaseManagerHelper::completeAttack(std::shared_ptr<Attack> attack) {
  while (!attack->wanted.empty()) {
    const int theme = attack->wanted.front();
    attack->wanted.erase(attack->wanted.begin());
    if (attack->has(theme)) continue;
    return select(StatementBuilder::buildSelectThemesByID({theme}, attack->location),
                  [this, attack](const Rows& rows) {
                    if (!rows.empty()) attack->put(rows.front());
                    completeAttack(attack);
                  });
  }
  if (!attack->has(attack->attacker)) return attack->callback({}, {}, nullptr, nullptr);
  const std::size_t missing = DUEL_QUIZZES - attack->rows.size();
  if (missing == 0) return deliverAttack(*attack);
  addShownQuizz(attack->rows);
  gatherQuizzes(StatementBuilder::buildThemesForDD(0, attack->location), missing, attack->rows,
                [this, attack](const Rows& more) {
                  append(attack->rows, more);
                  deliverAttack(*attack);
                });
}

void DatabaseManagerHelper::deliverAttack(const Attack& attack) {
  if (attack.rows.size() < DUEL_QUIZZES) return attack.callback({}, {}, nullptr, nullptr);
  Duel duel(attack.rows);
  const QuizzVO *player = nullptr, *opponent = nullptr;
  for (std::size_t i = 0; i < duel.themes.size(); ++i) {
    auto& theme = duel.themes[i];
    if (theme.id == attack.defender) theme.owner = ThemeOwnerEnum::FRIEND, opponent = &duel.quizzes[i];
    if (theme.id == attack.attacker) theme.owner = ThemeOwnerEnum::PLAYER, player = &duel.quizzes[i];
  }
  addShownQuizz(attack.rows);
  attack.callback(duel.quizzes, duel.themes, player, opponent);
}

}  // namespace quorbel
