#include "server/content/ContentDraws.h"

#include <algorithm>

#include "core/Logger.h"
#include "server/content/StatementBuilder.h"

namespace quorbel {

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
  write(StatementBuilder::buildDeleteShownQuizzesStatement());
  markShown(except);
}

void ContentDraws::gather(const DBStatement& draw, std::size_t count, const Rows& except, Next next) {
  select(draw, [=, this](Rows rows) {
    if (rows.size() >= count) {
      rows.resize(count);
      return next(std::move(rows));
    }
    Rows kept = except;
    kept.insert(kept.end(), rows.begin(), rows.end());
    resetShown(kept);
    select(draw, [=](const Rows& more) {
      Rows all = rows;
      all.insert(all.end(), more.begin(), more.end());
      all.resize(std::min(all.size(), count));
      next(std::move(all));
    });
  });
}

}  // namespace quorbel
