#include "tutorial/FTUEResetPopup.h"

#include "tutorial/Tutorial.h"

namespace quorbel {

void FTUEResetPopup::fill(Column& content) {
  constexpr int COLUMNS = 4;
  constexpr double GAP = 10, HEIGHT = 78;
  content.add(words("Phase", styles::TEXT, WIDTH, 50));
  for (int first = 0; first <= TutorialStep::COUNT_PHASES; first += COLUMNS) {
    auto row = make<Row>();
    for (int phase = first; phase < first + COLUMNS; ++phase) {
      const auto reset = [this, phase] {
        hide();
        Tutorial::instance().resetToPhase(phase);
      };
      row->add(button(std::to_string(phase), WIDTH / COLUMNS - GAP, {this, reset}, HEIGHT), GAP);
    }
    content.add(row, GAP);
  }
}

}  // namespace quorbel
