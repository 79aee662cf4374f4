#pragma once

#include <array>

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// The background of QuestionPanelThematic. Its middle, where the question's number stands, and its sides keep
// their width; only what lies between them is stretched.
class PanelThematicImage : public Sprite {
 public:
  static constexpr double LEFT = 80, LEFT_RESIZABLE = 100;
  static constexpr double VERTICAL_RATIOS[] = {0, 0.2, 0.7, 1};

  bool isMission() const { return isMission_; }
  // Takes a mission's picture anew at each call, because that picture is loaded anew for each mission.
  void isMission(bool v);

  using Sprite::height;
  using Sprite::width;
  void width(double v) override;
  void height(double v) override;

 protected:
  void build() override;

 private:
  void layout();

  static constexpr int COLUMNS = 5, ROWS = 3;
  bool isMission_ = false;
  double width_ = 0, height_ = 0;
  Point whole_;  // size of the picture
  std::array<ImagePtr, COLUMNS * ROWS> pieces_;
};

}  // namespace quorbel
