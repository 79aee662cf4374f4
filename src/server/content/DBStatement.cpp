/*
 * Logs the SQL text without its bound values, then hands both to the database.
 */
#include "server/content/DBStatement.h"

#include "core/Logger.h"

namespace quorbel {

void DBStatement::run(Database& database, Database::OnRows done, Database::OnError failed) const {
  Logger::log("db", text);
  database.execute(text, values, std::move(done), std::move(failed));
}

}  // namespace quorbel
