/*
 * Places pictures on texture pages. pack() tries page widths and keeps the one with the smallest
 * area; divide() spreads pictures over several pages, offering the next one to the emptiest page
 * first. Both sort beforehand and rest on packInto(), which lays boxes against a skyline one after
 * another, so the order decides the result.
 */
#include "Packer.h"

#include <algorithm>
#include <climits>
#include <stdexcept>
#include <string>

namespace quorbel::atlas {

namespace {

// The upper outline of what is already placed, as steps from left to right.
class Skyline {
 public:
  explicit Skyline(int width) : width_(width), steps_{{0, 0}} {}

  // The lowest, then leftmost place for a box; the page grows downwards without end.
  std::pair<int, int> place(int width, int height) {
    int bestX = 0, bestY = INT_MAX;
    for (const Step& step : steps_) {
      // Steps run from left to right, so later ones do not fit either. A box no wider than the
      // page fits at the first step, which lies at 0.
      if (step.x + width > width_) break;
      int y = heightOver(step.x, width);
      if (y < bestY) {
        bestX = step.x;
        bestY = y;
      }
    }
    raise(bestX, width, bestY + height);
    return {bestX, bestY};
  }

 private:
  struct Step {
    int x, y;  // the outline is at y from x to the next step
  };

  int endOf(std::size_t i) const { return i + 1 < steps_.size() ? steps_[i + 1].x : width_; }

  int heightOver(int x, int width) const {
    int y = 0;
    for (std::size_t i = 0; i < steps_.size(); ++i)
      if (steps_[i].x < x + width && endOf(i) > x) y = std::max(y, steps_[i].y);
    return y;
  }

  // On a width of 10, a box 4 wide and 3 high leaves the steps (0,3) and (4,0). One of 5 by 2 then
  // goes to x 4 and gives (0,3), (4,2), (9,0). A step at the box's right edge is dropped and put
  // back with its own height, so no x occurs twice.
  void raise(int x, int width, int y) {
    std::vector<Step> steps;
    int after = 0;  // height of the outline just right of the box
    for (std::size_t i = 0; i < steps_.size(); ++i) {
      if (steps_[i].x <= x + width) after = steps_[i].y;
      if (steps_[i].x < x || steps_[i].x > x + width) steps.push_back(steps_[i]);
    }
    steps.push_back({x, y});
    if (x + width < width_) steps.push_back({x + width, after});
    std::sort(steps.begin(), steps.end(), [](const Step& a, const Step& b) { return a.x < b.x; });
    steps_ = std::move(steps);
  }

  int width_;
  std::vector<Step> steps_;
};

Page packInto(std::vector<Picture>& pictures, int width, int padding) {
  // Boxes carry their padding at the right and below, and the extra width lets that of the last
  // column hang over the edge: at width 100 and padding 2, two pictures of 49 take 51 each and end
  // at 100.
  Skyline skyline(width + padding);
  Page page;
  for (Picture& picture : pictures) {
    std::tie(picture.x, picture.y) = skyline.place(picture.width + padding, picture.height + padding);
    page.width = std::max(page.width, picture.x + picture.width);
    page.height = std::max(page.height, picture.y + picture.height);
  }
  return page;
}

void sortForPacking(std::vector<Picture>& pictures) {
  // Tallest first, then widest; the name settles ties, so the order of the input does not matter.
  std::sort(pictures.begin(), pictures.end(), [](const Picture& a, const Picture& b) {
    return std::tie(b.height, b.width, a.name) < std::tie(a.height, a.width, b.name);
  });
}

}  // namespace

Page pack(std::vector<Picture>& pictures, int padding, int largest) {
  sortForPacking(pictures);
  int widest = 0;
  for (const Picture& picture : pictures) widest = std::max(widest, picture.width);

  int bestWidth = 0;
  long bestArea = LONG_MAX;
  for (int width = largest; width >= widest; width -= 16) {
    Page page = packInto(pictures, width, padding);
    long area = static_cast<long>(page.width) * page.height;
    if (page.height <= largest && area < bestArea) {
      bestArea = area;
      bestWidth = width;
    }
  }
  if (bestWidth == 0) throw std::runtime_error("the pictures do not fit on one page");
  // Later trials have overwritten the places, so the best width is packed once more.
  return packInto(pictures, bestWidth, padding);
}

std::vector<std::vector<Picture>> divide(std::vector<Picture> pictures, std::size_t count, int padding,
                                         int largest) {
  sortForPacking(pictures);
  std::vector<std::vector<Picture>> pages(count);
  const auto area = [](const std::vector<Picture>& page) {
    long sum = 0;
    for (const Picture& picture : page) sum += long(picture.width) * picture.height;
    return sum;
  };
  for (Picture& picture : pictures) {
    std::stable_sort(pages.begin(), pages.end(),
                     [&](const auto& a, const auto& b) { return area(a) < area(b); });
    const bool placed = std::any_of(pages.begin(), pages.end(), [&](std::vector<Picture>& page) {
      // The picture is moved in for the trial, and back out if the page grows too high. pack()
      // begins with this same width and order, so it takes a page accepted here.
      page.push_back(std::move(picture));
      if (packInto(page, largest, padding).height <= largest) return true;
      picture = std::move(page.back());
      page.pop_back();
      return false;
    });
    if (!placed) throw std::runtime_error("the pictures need more than " + std::to_string(count) + " pages");
  }
  return pages;
}

}  // namespace quorbel::atlas
