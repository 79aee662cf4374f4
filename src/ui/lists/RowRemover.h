#pragma once

#include "stage/Tween.h"
#include "ui/buttons/BaseButton.h"
#include "ui/lists/IScrollableRenderer.h"

namespace quorbel {

// The cross with which the player removes a row of a ScrollableList. It slides in beside a swiped row, while
// the row fades and moves aside.
class RowRemover : public BaseButton {
 public:
  static constexpr double ROW_X = 10;  // the x of rows that aren't swiped

  void show(const ScrollableRowPtr& row, double top, double listWidth);
  void hide();                                   // slides out
  void close();                                  // disappears at once
  bool busy() const { return row_ != nullptr; }  // a row is swiped, or moving
  bool leaving() const { return leaving_; }
  const ScrollableDataPtr& cell() const { return cell_; }  // the cell of the swiped row
  bool takes(Point inList) const;                          // whether a touch there is meant for the cross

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
