#pragma once

#include "stage/Tween.h"
#include "ui/buttons/BaseButton.h"
#include "ui/lists/IScrollableRenderer.h"

namespace quorbel {

// The cross that slides in beside a swiped row of a ScrollableList while the row fades and moves aside.
class RowRemover : public BaseButton {
 public:
  static constexpr double ROW_X = 10;  // where rows rest

  void show(const ScrollableRowPtr& row, double top, double listWidth);
  void hide();                                   // slides out
  void close();                                  // at once
  bool busy() const { return row_ != nullptr; }  // a row is aside, or on its way
  bool leaving() const { return leaving_; }
  const ScrollableDataPtr& cell() const { return cell_; }  // of the row swiped
  bool takes(Point inList) const;

 protected:
  void build() override;

 private:
  void slide(double x, double rowX, double rowAlpha, double seconds, const char* easing);
  void stop();

  double listWidth_ = 0;
  bool leaving_ = false;
  ScrollableRowPtr row_;
  ScrollableDataPtr cell_;
  TweenPtr slide_, rowSlide_;
};

}  // namespace quorbel
