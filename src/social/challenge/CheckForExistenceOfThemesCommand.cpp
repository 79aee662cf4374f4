#include "social/challenge/CheckForExistenceOfThemesCommand.h"

#include "server/content/DatabaseManager.h"

namespace quorbel {

void CheckForExistenceOfThemesCommand::execute(std::any bag) {
  bag_ = std::any_cast<Bag>(std::move(bag));
  // A closed database would never answer.
  if (bag_.themesIDs.empty() || !DatabaseManager::instance().isOpen()) return bag_.callback(false);
  checkNext();
}

// One by one: several quizzes of one theme say nothing about the others.
void CheckForExistenceOfThemesCommand::checkNext() {
  if (bag_.themesIDs.empty()) return bag_.callback(true);
  const int theme = bag_.themesIDs.back();
  bag_.themesIDs.pop_back();
  const auto self = sharedOf(this);
  DatabaseManager::instance().getThemes({theme}, bag_.location,
                                        {this,
                                         [self](const Database::Rows& quizzes) {
                                           quizzes.empty() ? self->bag_.callback(false) : self->checkNext();
                                         }},
                                        {this, [self] { self->bag_.callback(false); }});
}

}  // namespace quorbel
