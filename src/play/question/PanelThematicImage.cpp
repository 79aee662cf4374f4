#include "play/question/PanelThematicImage.h"

namespace quorbel {

void PanelThematicImage::build() {
  const auto texture = textureNamed("question_panel_blue");
  width_ = whole_.x = texture->width();
  height_ = whole_.y = texture->height();
  const double w = whole_.x;
  const double across[] = {0, LEFT, LEFT + LEFT_RESIZABLE, w - LEFT - LEFT_RESIZABLE, w - LEFT, w};
  for (int i = 0; i < COLUMNS * ROWS; ++i) {
    const double *x = across + i % COLUMNS, *y = VERTICAL_RATIOS + i / COLUMNS;
    pieces_[i] = make<Image>(texture);
    pieces_[i]->window({x[0] / w, y[0], (x[1] - x[0]) / w, y[1] - y[0]});
    addChild(pieces_[i]);
  }
  layout();
}

void PanelThematicImage::isMission(bool v) {
  if (!v && !isMission_) return;
  isMission_ = v;
  const auto texture = textureNamed(v ? "missionQuestionBar" : "question_panel_blue");
  for (const auto& piece : pieces_) piece->texture(texture);
}

void PanelThematicImage::width(double v) {
  width_ = v;
  layout();
}

void PanelThematicImage::height(double v) {
  height_ = v;
  layout();
}

void PanelThematicImage::layout() {
  const double middle = whole_.x - 2 * (LEFT + LEFT_RESIZABLE), stretched = (width_ - middle - 2 * LEFT) / 2;
  const double widths[COLUMNS] = {LEFT, stretched, middle, stretched, LEFT};
  const double top = VERTICAL_RATIOS[1] * whole_.y, bottom = (1 - VERTICAL_RATIOS[2]) * whole_.y;
  const double heights[ROWS] = {top, height_ - top - bottom, bottom};
  double y = 0;
  for (int row = 0; row < ROWS; y += heights[row++]) {
    double x = 0;
    for (int column = 0; column < COLUMNS; x += widths[column++]) {
      const auto& piece = pieces_[row * COLUMNS + column];
      piece->place(x, y);
      piece->box(widths[column], heights[row]);
    }
  }
}

}  // namespace quorbel
