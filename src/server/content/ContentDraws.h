#pragma once

#include <functional>

#include "server/content/DBStatement.h"

namespace quorbel {

// Draws rows of the content and keeps the list of the quizzes that the player has met. A statement that fails
// is logged and counts as no rows, so every draw goes on.
class ContentDraws : public Object {
 public:
  using Rows = Database::Rows;
  using Next = std::function<void(Rows)>;
  explicit ContentDraws(std::shared_ptr<Database> content) : content_(std::move(content)) {}

  void select(const DBStatement& statement, Next next);
  void write(const DBStatement& statement);
  void markShown(const Rows& quizzes);
  void resetShown(const Rows& except = {});
  // Adds quizzes to those offered until there are `count`, of other themes as far as there are any. When too
  // few are left that were not shown, all but the offered ones and `except` are available again; those are
  // taken only for a theme that nothing else has.
  void gather(const DBStatement& draw, std::size_t count, Rows offered, const Rows& except, Next next);

  static std::vector<int> idsOf(const Rows& rows);

 private:
  std::shared_ptr<Database> content_;
};

}  // namespace quorbel
