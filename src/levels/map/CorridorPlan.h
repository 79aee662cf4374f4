#pragma once

#include <array>

namespace quorbel {

// The measures of the corridor. Its picture is a strip in three parts that repeats for ever; a strip holds
// four pages. What stands at a place of the corridor is drawn at that place minus the scroll.
class CorridorPlan {
 public:
  CorridorPlan(double stageWidth, double scale) : stageWidth_(stageWidth), scale_(scale) {}

  int pages = 1;  // that one can scroll to

  double scale() const { return scale_; }
  double pageWidth() const { return 768 * scale_; }
  double centre(int page) const { return 320 * scale_ + page * pageWidth(); }  // its place in the corridor
  double scroll(int page) const { return centre(page) - stageWidth_ / 2; }     // brings it to the middle
  int pageAt(double scroll) const;                                             // the nearest
  double limited(double scroll) const;  // as far as a finger can pull: a little before the first page

  std::array<double, 3> parts(double scroll) const;  // where the strip's parts are drawn

  // The last niche has a curtain that hides what is behind: a picture for each place of the strip.
  static int curtain(int page) { return page % 4; }
  double curtainX(int page) const;  // its place in the corridor
  double curtainY(int page) const;

 private:
  double stageWidth_, scale_;
};

}  // namespace quorbel
