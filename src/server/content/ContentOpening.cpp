/*
 * Tries one source after another until a database opens, can be written and has all its tables.
 * start opens the current source, check tests it, and onError moves source_ on and calls start
 * again. The result goes to done_ with the source that worked, or as null once NOTHING is reached.
 */
#include "server/content/ContentOpening.h"

#include "core/Logger.h"
#include "server/content/ContentFiles.h"
#include "server/content/ContentSchema.h"
#include "server/content/StatementBuilder.h"

namespace quorbel {

void ContentOpening::start() {
  // If the packaged files can't be put in place, REPLACED is passed over, and the sources held in
  // memory follow.
  if (source_ == REPLACED && !ContentFiles::copyPackaged()) source_ = WORKING_IN_MEMORY;
  if (source_ == NOTHING) return done_(nullptr, source_);
  // An error of the source before must not count against the next one.
  writeError_ = {};
  database_ = make<Database>();
  database_->open(source_ == PACKAGED_IN_MEMORY ? ContentFiles::packaged() : ContentFiles::working(),
                  {this, &ContentOpening::check}, {this, &ContentOpening::onError},
                  source_ >= WORKING_IN_MEMORY);
}

// What was shown is written while one plays, and all tables have to be there.
void ContentOpening::check() {
  for (const auto& statement : {StatementBuilder::buildCreateShownQuestionTableStatetment(),
                                StatementBuilder::buildCreateShownQuizzTableStatetment(),
                                DBStatement{"DELETE FROM ShownQuizzes WHERE 0", {}}}) {
    // Errors are only noted here and judged after the count. Calling onError for each failed
    // statement would skip several sources at once. The DELETE removes no row, but it needs the
    // table and the right to write.
    statement.run(*database_, nullptr, {this, [this](const SqlError& error) { writeError_ = error; }});
  }
  // The sum itself isn't used: the statement fails if any of the tables is missing, and that leads
  // to onError.
  std::string counts = "SELECT 0";
  for (const auto& table : contentTables())
    counts += std::string(" + (SELECT count(*) FROM ") + table.name + ")";
  const auto onCounted = [this] {
    if (writeError_.id != 0) return onError(writeError_);
    // The exchange leaves database_ empty, so that from here on only the receiver decides how long
    // the connection lives.
    done_(std::exchange(database_, nullptr), source_);
  };
  database_->execute(counts, {}, {this, onCounted}, {this, &ContentOpening::onError});
}

void ContentOpening::onError(const SqlError& error) {
  Logger::logToFile("[DBM]", "no content from", int(source_), error.message, error.details);
  source_ = Source(source_ + 1);
  start();
}

}  // namespace quorbel
