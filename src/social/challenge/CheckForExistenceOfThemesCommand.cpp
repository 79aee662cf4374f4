#include "social/challenge/CheckForExistenceOfThemesCommand.h"

#include "server/content/DatabaseManager.h"

namespace quorbel {

void CheckForExistenceOfThemesCommand::execute(std::vector<int> themesIDs, int location,
                                               Callback<bool> callback) {
  themesIDs_ = std::move(themesIDs);
  location_ = location;
  callback_ = std::move(callback);
  // A closed database would never answer.
  if (themesIDs_.empty() || !DatabaseManager::instance().isOpen()) return callback_(false);
  checkNext();
}

// One by one: several quizzes of one theme say nothing about the others.
void CheckForExistenceOfThemesCommand::checkNext() {
  if (themesIDs_.empty()) return callback_(true);
  const int theme = themesIDs_.back();
  themesIDs_.pop_back();
  const auto self = sharedOf(this);
  const auto onQuizzes = [self](const Database::Rows& quizzes) {
    if (quizzes.empty())
      self->callback_(false);
    else
      self->checkNext();
  };
  DatabaseManager::instance().getThemes({theme}, location_, {this, onQuizzes},
                                        {this, [self] { self->callback_(false); }});
}

}  // namespace quorbel
