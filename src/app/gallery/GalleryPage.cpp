/*
 * Lays out samples in rows, one row() call after another, with top_ remembering where the next row
 * starts. Each call measures its samples first, then shares out the free width and places them
 * with their captions.
 */
#include "app/gallery/GalleryPage.h"

#include <algorithm>

#include "core/Constants.h"
#include "stage/TextField.h"
#include "ui/motion/Jelly.h"

namespace quorbel {

namespace {

constexpr double CAPTION = 26, GAP = 16;

// Where a thing is seen, in its own place: not the wider area that takes its touches.
Rectangle boxOf(const DisplayObject& object) {
  if (dynamic_cast<const Jelly*>(&object)) return {0, 0, object.width(), object.height()};
  // Bounds are taken in the parent's space, then the object's position is subtracted. That needs a
  // parent, which is why row() adds each object before measuring it.
  const Rectangle box = object.bounds(object.parent());
  return {box.x - object.x(), box.y - object.y(), box.width, box.height};
}

}  // namespace

void GalleryPage::row(const std::vector<Sample>& samples) {
  double wide = 0, high = 0;
  bool captioned = false;
  for (const auto& sample : samples) {
    addChild(sample.object);
    const Rectangle box = boxOf(*sample.object);
    wide += box.width;
    high = std::max(high, box.height);
    captioned = captioned || !sample.caption.empty();
  }
  // Each sample gets an equal share, half on either side. Two samples 250 wide leave (640 - 88 -
  // 500) / 2 = 26, so the first starts at x = 57.
  const double gap = (WIDTH - 2 * MARGIN - wide) / double(samples.size());
  double x = MARGIN + gap / 2;
  for (const auto& [object, caption] : samples) {
    const Rectangle box = boxOf(*object);
    // Subtracting the box's own offset lines up what is seen, even if an object draws left of or
    // above its origin.
    object->place(x - box.x, top_ + (high - box.height) / 2 - box.y);
    auto text =
        make<TextField>(box.width + gap, CAPTION, caption, "DINPro-Medium", 17, Constants::COLOR_GREY);
    text->autoScale(true);
    text->place(x - gap / 2, top_ + high);
    addChild(text);
    x += box.width + gap;
  }
  // One caption is enough to reserve the caption strip for the whole row.
  top_ += high + (captioned ? CAPTION + GAP : GAP / 2);
}

}  // namespace quorbel
