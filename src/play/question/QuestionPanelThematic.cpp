/*
 * Adds a counter to the question panel and switches its look between duel and mission, leaving the
 * text and the icon to the base class.
 */
#include "play/question/QuestionPanelThematic.h"

#include "core/Constants.h"
#include "core/FontsEnum.h"

namespace quorbel {

namespace {
constexpr double WIDTH = 105, HEIGHT = 41;
}

void QuestionPanelThematic::build() {
  // Must exist before the base build(), which ends in the virtual layout() that places it; it is
  // added afterwards to lie above the base's parts.
  number_ = make<TextField>(WIDTH, HEIGHT, "1/6", FontsEnum::DINAlternate_Bold, 30, Constants::COLOR_BLUE);
  number_->autoScale(true);
  QuestionPanel::build();
  addChild(number_);
}

void QuestionPanelThematic::questionNumber(int v) {
  number_->text(std::to_string(v + 1) + "/" + std::to_string(questionNumTotal));
}

void QuestionPanelThematic::isMission(bool v) {
  hotspot_->visible(!v);
  image_->isMission(v);
  number_->color(v ? Constants::COLOR_LILAC : Constants::COLOR_BLUE);
}

void QuestionPanelThematic::layout() {
  QuestionPanel::layout();
  number_->place((background().width() - WIDTH) / 2, background().height() - 1.05 * HEIGHT);
}

}  // namespace quorbel
