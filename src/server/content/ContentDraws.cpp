/*
 * Runs statements on the content and passes their rows on to a callback. Reads and writes alike go
 * through select, so errors are handled in one place. gather draws once and, if that isn't enough,
 * empties the list of shown quizzes and draws again with the same statement, while fill picks the
 * suitable rows from each draw.
 */
#include "server/content/ContentDraws.h"

#include <algorithm>

#include "core/Logger.h"
#include "server/content/StatementBuilder.h"

namespace quorbel {

namespace {

// Takes a drawn quiz only if no offered one has the same value in the column `unlike`, and stops
// at `count`. With the themes 4 and 7 offered, a count of 4 and 7, 2, 2, 9 drawn, it adds the
// first 2 and the 9.
void fill(Database::Rows& offered, std::size_t count, const Database::Rows& drawn, const char* unlike) {
  for (const auto& quizz : drawn) {
    const auto isLike = [&](const Value& row) { return row[unlike].integer() == quizz[unlike].integer(); };
    if (offered.size() < count && std::ranges::none_of(offered, isLike)) offered.push_back(quizz);
  }
}

}  // namespace

std::vector<int> ContentDraws::idsOf(const Rows& rows) {
  std::vector<int> ids;
  for (const auto& row : rows) ids.push_back(int(row["id"].integer()));
  return ids;
}

void ContentDraws::select(const DBStatement& statement, Next next) {
  statement.run(*content_, {this, [next](const Rows& rows) { next(rows); }},
                {this, [next](const SqlError& error) {
                   Logger::log("[DBHelper]", "Error message: " + error.message,
                               "Error details: " + error.details);
                   next({});
                 }});
}

void ContentDraws::write(const DBStatement& statement) {
  select(statement, [](const Rows&) {});
}

void ContentDraws::markShown(const Rows& quizzes) {
  if (!quizzes.empty()) write(StatementBuilder::buildInsertIDQuizzesStatement(idsOf(quizzes)));
}

void ContentDraws::resetShown(const Rows& except) {
  // The list must be emptied before the exceptions are marked, or they would be deleted with the
  // rest.
  write(StatementBuilder::buildDeleteShownQuizzesStatement());
  markShown(except);
}

void ContentDraws::gather(const DBStatement& draw, std::size_t count, Rows offered, const Rows& except,
                          Next next) {
  // Everything is captured as a copy, because the caller's `draw` and `except` may be gone when
  // the rows arrive, and `draw` is needed a second time.
  select(draw, [=, this](const Rows& drawn) mutable {
    fill(offered, count, drawn, "theme_id");
    if (offered.size() == count) return next(std::move(offered));
    Rows kept = except;
    kept.insert(kept.end(), offered.begin(), offered.end());
    resetShown(kept);
    select(draw, [=](const Rows& more) mutable {
      // The wishes are given up one after another: first new themes only, then quizzes of `except`
      // on themes still missing, and at last a repeated theme as long as the quiz itself is
      // another. There may still be fewer than `count`, so the caller has to check.
      fill(offered, count, more, "theme_id");
      fill(offered, count, except, "theme_id");
      fill(offered, count, more, "id");
      next(std::move(offered));
    });
  });
}

}  // namespace quorbel
