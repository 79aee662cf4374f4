#pragma once

#include <functional>

#include "server/content/DBStatement.h"

namespace quorbel {

// Draws rows of the content, and keeps the list of the quizzes that the player has been shown. A statement
// that fails is logged and counts as one without rows, so every draw goes on.
class ContentDraws : public Object {
 public:
  using Rows = Database::Rows;
  using Next = std::function<void(Rows)>;
  explicit ContentDraws(std::shared_ptr<Database> content) : content_(std::move(content)) {}

  void select(const DBStatement& statement, Next next);
  void write(const DBStatement& statement);
  void markShown(const Rows& quizzes);
  void resetShown(const Rows& except = {});  // empties the list of shown quizzes, except for these
  // Adds quizzes to `offered` until there are `count`, each on another theme if possible. If too few are left
  // that weren't shown, the list of shown quizzes is emptied, except for `offered` and `except`. A quiz of
  // `except` is only taken if no other has its theme.
  void gather(const DBStatement& draw, std::size_t count, Rows offered, const Rows& except, Next next);

  static std::vector<int> idsOf(const Rows& rows);

 private:
  std::shared_ptr<Database> content_;
};

}  // namespace quorbel
