#include "ui/lists/Pager.h"

namespace quorbel {

namespace {
constexpr double GAP = 22;
}

void Pager::addPages(int count) {
  removeChildren(true);
  points_.clear();
  double x = 0;
  for (int i = 0; i < count; ++i) {
    auto point = make<PagePoint>();
    point->x(x);
    x += point->width() + GAP;
    points_.push_back(point);
    addChild(point);
  }
  markPage(0);
}

void Pager::markPage(int index) {
  for (int i = 0; i < int(points_.size()); ++i) points_[std::size_t(i)]->showActivePoint(i == index);
}

double Pager::width() const { return points_.empty() ? 0 : points_.back()->x() * scaleX(); }

}  // namespace quorbel
