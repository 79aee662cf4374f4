#pragma once

#include <array>

namespace quorbel {

// The measures of the map's corridor. Its picture is a strip in three parts that holds four pages and repeats
// for ever. What has the place x in the corridor is drawn at x minus the scroll.
class CorridorPlan {
 public:
  CorridorPlan(double stageWidth, double scale) : stageWidth_(stageWidth), scale_(scale) {}

  int pages = 1;  // how many pages one can scroll to

  double scale() const { return scale_; }
  double pageWidth() const { return 768 * scale_; }
  // The place of the page's middle in the corridor.
  double centre(int page) const { return 320 * scale_ + page * pageWidth(); }
  // The scroll that brings the page to the middle of the stage.
  double scroll(int page) const { return centre(page) - stageWidth_ / 2; }
  int pageAt(double scroll) const;  // the page nearest to the middle of the stage
  // Limits the scroll to where a finger can pull the corridor: from just before the first page to the last.
  double limited(double scroll) const;

  std::array<double, 3> parts(double scroll) const;  // where the strip's parts are drawn

  // A curtain closes the niche behind the last level. Each of the strip's four pages has a picture for that:
  // this returns the number of the page's.
  static int curtain(int page) { return page % 4; }
  double curtainX(int page) const;  // the curtain's place in the corridor
  double curtainY(int page) const;

 private:
  double stageWidth_, scale_;
};

}  // namespace quorbel
