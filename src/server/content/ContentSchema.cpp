/*
 * Describes the tables of the content in one place, from which statements that write, delete or
 * count rows take their names. A change here therefore changes the SQL built elsewhere and has to
 * match the real database.
 */
#include "server/content/ContentSchema.h"

#include <algorithm>

namespace quorbel {

// The first column is the key, and the order of the others is the order in which values are
// inserted, so a column can't be moved or added here alone. The list is built at the first call
// and stays, so references to its entries remain valid.
const std::vector<ContentTable>& contentTables() {
  static const std::vector<ContentTable> tables{
      {"Champion",
       {"id", "name", "avatar_constructor", "low_min_score", "low_max_score", "medium_min_score",
        "medium_max_score", "high_min_score", "high_max_score", "mission_id", "gender", "avatar_images"}},
      {"ChampionTheme", {"id", "theme_id", "champion_id"}},
      {"Level",
       {"id", "level", "champion_a_id", "champion_b_id", "champion_c_id", "champion_d_id", "champion_e_id",
        "champion_f_id", "champion_super_id", "special_theme", "type", "target_version"}},
      {"Question",
       {"id", "text", "good_answer", "duo_bad_answer", "square_bad_answers", "type", "special_theme",
        "locations"}},
      {"Theme", {"id", "label"}},
      {"Quizz",
       {"id", "theme_id", "step", "question_a_id", "question_b_id", "question_c_id", "question_d_id",
        "question_e_id", "question_f_id", "special_theme", "locations"}},
      {"Mission",
       {"id", "type", "goal", "amount_questions", "amount_good_answers", "amount_points", "timer",
        "description", "answer_modes"}},
      {"Constants", {"name", "value"}},
      {"Rewards", {"type", "time", "count"}},
  };
  return tables;
}

const ContentTable& contentTable(const std::string& name) {
  // The name must be one of those listed above, spelled exactly so, because the result of the
  // search is dereferenced at once.
  return *std::find_if(contentTables().begin(), contentTables().end(),
                       [&](const ContentTable& table) { return name == table.name; });
}

}  // namespace quorbel
