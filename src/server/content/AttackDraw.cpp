/*
 * Draws the quizzes of an attack in a chain of steps, where the answer to each query starts the
 * next step. The rows for the themes of the defence come first, then a quiz for each wanted theme
 * that they lack, then random ones until there are DuelQuizzes::COUNT, and at last the owners are
 * set and done_ is called. All steps work on rows_, and each callback holds a shared pointer to
 * the object, so that it lives until the chain ends.
 */
#include "server/content/AttackDraw.h"

#include <algorithm>

#include "server/content/StatementBuilder.h"

namespace quorbel {

namespace {
int themeOf(const Value& row) { return int(row["theme_id"].integer()); }
}  // namespace

void AttackDraw::start(const std::vector<int>& themes) {
  // The attacker's theme goes first, then the defender's, because put has few places to give: a
  // later theme may find none left.
  wanted_ = {attacker_, defender_};
  wanted_.insert(wanted_.end(), themes.begin(), themes.end());
  draws_->select(StatementBuilder::buildSelectThemesByID(themes, location_),
                 [this, self = sharedOf(this)](Rows rows) {
                   rows_ = std::move(rows);
                   addMissingThemes();
                 });
}

bool AttackDraw::has(int theme) const {
  return std::any_of(rows_.begin(), rows_.end(), [&](const Value& row) { return themeOf(row) == theme; });
}

// In place of a row whose theme is there twice, else in a free place.
void AttackDraw::put(const Value& quizz) {
  // The first row of a theme stays and a later one is overwritten: with the themes 5, 7, 5, 9 the
  // new quiz replaces the third row.
  for (auto row = rows_.begin(); row != rows_.end(); ++row) {
    if (std::any_of(rows_.begin(), row,
                    [&](const Value& other) { return themeOf(other) == themeOf(*row); })) {
      *row = quizz;
      return;
    }
  }
  if (rows_.size() < DuelQuizzes::COUNT) rows_.push_back(quizz);
}

// Four random quizzes may miss a theme of the duel: one quiz of each missing theme takes its place.
void AttackDraw::addMissingThemes() {
  while (!wanted_.empty()) {
    const int theme = wanted_.front();
    // Taken off before the query, so that a theme without any quiz isn't asked for again and the
    // chain comes to an end.
    wanted_.erase(wanted_.begin());
    if (has(theme)) continue;
    const auto onQuizzes = [this, self = sharedOf(this)](const Rows& rows) {
      if (!rows.empty()) put(rows.front());
      addMissingThemes();
    };
    return draws_->select(StatementBuilder::buildSelectThemesByID({theme}, location_), onQuizzes);
  }
  // Only the attacker's theme is required. If the defender's is missing, the duel goes on and
  // deliver passes a null opponent.
  if (has(attacker_)) return fillUp();
  done_({}, {}, nullptr, nullptr);
}

void AttackDraw::fillUp() {
  draws_->markShown(rows_);
  if (rows_.size() == DuelQuizzes::COUNT) return deliver();
  draws_->gather(StatementBuilder::buildThemesForDD(0, location_), DuelQuizzes::COUNT, rows_, {},
                 [this, self = sharedOf(this)](Rows rows) {
                   rows_ = std::move(rows);
                   draws_->markShown(rows_);
                   deliver();
                 });
}

void AttackDraw::deliver() {
  if (rows_.size() < DuelQuizzes::COUNT) return done_({}, {}, nullptr, nullptr);
  // The two pointers lead into this local object, so they are valid only until deliver returns.
  DuelQuizzes duel(rows_);
  const QuizzVO *player = nullptr, *opponent = nullptr;
  for (std::size_t i = 0; i < duel.themes.size(); ++i) {
    auto& theme = duel.themes[i];
    if (theme.id == defender_) {
      theme.owner = ThemeOwnerEnum::FRIEND;
      opponent = &duel.quizzes[i];
    }
    // Tested after the defender's theme: if both players have the same one, it belongs to PLAYER,
    // and both pointers lead to the same quiz.
    if (theme.id == attacker_) {
      theme.owner = ThemeOwnerEnum::PLAYER;
      player = &duel.quizzes[i];
    }
  }
  done_(duel.quizzes, duel.themes, player, opponent);
}

}  // namespace quorbel
