#include "server/content/ShownLists.h"

#include "server/content/ContentFiles.h"
#include "server/content/StatementBuilder.h"

namespace quorbel {

void ShownLists::takeAlong(Database& newer, Database::OnError failed) {
  const DBStatement statements[] = {
      StatementBuilder::buildCreateShownQuestionTableStatetment(),
      StatementBuilder::buildCreateShownQuizzTableStatetment(),
      {"ATTACH ? AS older", {ContentFiles::working()}},
      {"DELETE FROM main.ShownQuestions WHERE EXISTS (SELECT 1 FROM older.ShownQuestions)", {}},
      // A question is known by its text. One that isn't there any more, or was corrected, keeps its number.
      {"INSERT OR IGNORE INTO main.ShownQuestions SELECT coalesce(now.id, shown.id)"
       " FROM older.ShownQuestions AS shown LEFT JOIN older.Question AS before ON before.id = shown.id"
       " LEFT JOIN main.Question AS now ON now.text = before.text",
       {}},
      {"INSERT OR IGNORE INTO main.ShownQuizzes SELECT id FROM older.ShownQuizzes", {}},
      {"DETACH older", {}},
  };
  for (const auto& statement : statements) statement.run(newer, nullptr, failed);
}

}  // namespace quorbel
