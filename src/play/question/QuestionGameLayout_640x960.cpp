#include "play/question/QuestionGameLayout_640x960.h"

namespace quorbel {

namespace {
constexpr double PANEL_TOP = 177, PANEL_HEIGHT = 263;
}

QuestionGameLayout_640x960::QuestionGameLayout_640x960() {
  duoHeight = 117;
  carreHeight = int(150 * rs);
  duelDrop = 20;
}

void QuestionGameLayout_640x960::build() {
  QuestionGameLayout::build();
  questionPanel->setIconScaleAndPosition(0.64, -8, -75);
  questionPanelThematic->setIconScaleAndPosition(0.64, -8, -75);
  // The room for the answers stays the one measured with the common foot.
  const double height = footer->footer->height();
  footer->drop = 0.3 * height;
  footer->scorePanel->scale(0.62 * rs);
  footer->scorePanel->y(height - 0.68 * footer->scorePanel->height());
  footer->chair->place(W - 0.89 * footer->chair->width(), height - 0.6 * footer->chair->height());
}

void QuestionGameLayout_640x960::updateUI() {
  QuestionGameLayout::updateUI();
  topBar->height(PANEL_TOP);
  questionPanel->height(PANEL_HEIGHT);
  place(*questionPanel, questionPanel->x(), PANEL_TOP);
  place(*questionPanelThematic, questionPanelThematic->x(), PANEL_TOP);
}

void QuestionGameLayout_640x960::initPlayCash(int gameType) {
  setupInput(gameType, {{"fontSize", 32}, {"topPadding", 22}, {"bottomPadding", 22}},
             {{"fontSize", 27}, {"topPadding", 25}, {"bottomPadding", 15}});
  input->width(0.58 * W);
  input->height(85);
  place(*input, (W - input->width()) / 2, PANEL_TOP + PANEL_HEIGHT + 3);
  okBtn->width(100);
  okBtn->height(70);
  place(*okBtn, 510, input->y() + (85 - 70) / 2);
}

}  // namespace quorbel
