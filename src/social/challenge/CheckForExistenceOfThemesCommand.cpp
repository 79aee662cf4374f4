#include "social/challenge/CheckForExistenceOfThemesCommand.h"

#include "server/content/DatabaseManager.h"

namespace quorbel {

void CheckForExistenceOfThemesCommand::execute(std::any bag) {
  const auto [ids, callback, location] = std::any_cast<Bag>(std::move(bag));
  auto& content = DatabaseManager::instance();
  if (ids.empty() || !content.isOpen()) return callback(false);  // a closed one would never answer
  const auto self = sharedOf(this);
  content.getThemes(ids, location,
                    {this, [self, callback, count = ids.size()](
                               const Database::Rows& quizzes) { callback(quizzes.size() == count); }},
                    {this, [self, callback] { callback(false); }});
}

}  // namespace quorbel
