#pragma once

#include "ui/lists/IScrollableRenderer.h"

namespace quorbel {

// What rows of a ScrollableList have in common: the cell they show and the size that the list gives them.
class ScrollableRow : public IScrollableRenderer {
 public:
  bool isRemovable() const override { return cell_ && cell_->removable(); }
  void rendererNum(int) override {}
  const ScrollableDataPtr& data() const override { return cell_; }
  using IScrollableRenderer::data;
  bool active() const override { return active_; }
  void active(bool v) override { active_ = v; }

  double width() const override { return size_.x; }
  double height() const override { return size_.y; }
  void width(double v) override {
    size_.x = v;
    layout();
  }
  void height(double v) override {
    size_.y = v;
    layout();
  }

 protected:
  static constexpr double GAP = 1;  // between two rows
  virtual void layout() = 0;

  ScrollableDataPtr cell_;
  Point size_{100, 100};

 private:
  bool active_ = true;
};

}  // namespace quorbel
