/*
 * Computes where an object stands and how it relates to the tree above it. matrix() combines
 * scale, pivot, rotation and position; sizes, bounds and the conversions to and from the stage are
 * derived from it. Questions about the stage climb the parent_ links to the root, so the answers
 * change when a parent is added or removed. Objects with frame listeners have to be made known to
 * the stage, which follows them.
 */
#include "stage/DisplayObject.h"

#include <algorithm>
#include <cmath>

#include "stage/Stage.h"

namespace quorbel {

DisplayObject::~DisplayObject() = default;

void DisplayObject::centrePivot() {
  const Point centre = ownBounds().centre();
  pivotX(centre.x);
  pivotY(centre.y);
}

double DisplayObject::width() const { return matrix().bounds(ownBounds()).width; }
double DisplayObject::height() const { return matrix().bounds(ownBounds()).height; }

void DisplayObject::width(double v) {
  // Measured at scale 1, a natural width of 200 set to 50 gives the scale 0.25. An object without
  // width keeps the scale 1.
  scaleX(1);
  if (const double natural = width(); natural != 0) scaleX(v / natural);
}

void DisplayObject::height(double v) {
  scaleY(1);
  if (const double natural = height(); natural != 0) scaleY(v / natural);
}

const DisplayObject* DisplayObject::root() const {
  const DisplayObject* object = this;
  while (object->parent_) object = object->parent_;
  return object;
}

Stage* DisplayObject::stage() const { return dynamic_cast<Stage*>(const_cast<DisplayObject*>(root())); }

void DisplayObject::removeFromParent(bool disposing) {
  // Keeps the object alive after the parent has let it go.
  auto self = sharedOf(this);
  if (parent_) {
    parent_->removeChild(self, disposing);
  } else if (disposing) {
    dispose();
  }
}

void DisplayObject::dispose() {
  disposed_ = true;
  removeEventListeners();
  touchListeners_.clear();
  frameListeners_.clear();
}

Matrix DisplayObject::matrix() const {
  // The fields, not the getters: some widgets pass their scale on to a part of theirs.
  Matrix m{scaleX_, 0, 0, scaleY_, -pivotX_ * scaleX_, -pivotY_ * scaleY_};
  if (rotation_ != 0) {
    const double c = std::cos(rotation_), s = std::sin(rotation_);
    m = m.then({c, s, -s, c, 0, 0});
  }
  // The pivot lies at the origin until now, so it ends up at x, y: with pivotX 10, scaleX 2 and x
  // 100, the point 10 becomes 20 - 20 + 100 = 100.
  m.tx += x_;
  m.ty += y_;
  return m;
}

Matrix DisplayObject::matrixTo(const DisplayObject* space) const {
  Matrix up;
  for (const DisplayObject* object = this; object && object != space; object = object->parent_) {
    up = up.then(object->matrix());
  }
  // Here the climb stopped at space, or went past the top of the tree as null asks. Otherwise
  // space lies on another branch, and the way leads up to the top and back down through the
  // inverse.
  if (!space || space->contains(this) || space == root()) return up;
  return up.then(space->matrixTo(nullptr).inverted());
}

Rectangle DisplayObject::bounds(const DisplayObject* space) const {
  return matrixTo(space).bounds(ownBounds());
}

Rectangle DisplayObject::drawn() const { return matrix().bounds(ownBounds()); }

Point DisplayObject::toGlobal(Point p) const { return matrixTo(nullptr).apply(p); }
Point DisplayObject::toLocal(Point global) const { return matrixTo(nullptr).inverted().apply(global); }

bool DisplayObject::contains(const DisplayObject* object) const {
  while (object && object != this) object = object->parent_;
  return object == this;
}

DisplayObject* DisplayObject::hitTest(Point p) {
  return visible_ && touchable_ && ownBounds().contains(p) ? this : nullptr;
}

void DisplayObject::addTouchListener(TouchListener listener) {
  if (std::find(touchListeners_.begin(), touchListeners_.end(), listener) == touchListeners_.end()) {
    touchListeners_.push_back(std::move(listener));
  }
}

void DisplayObject::removeTouchListener(const TouchListener& listener) {
  std::erase(touchListeners_, listener);
}

void DisplayObject::addFrameListener(FrameListener listener) {
  if (std::find(frameListeners_.begin(), frameListeners_.end(), listener) != frameListeners_.end()) return;
  frameListeners_.push_back(std::move(listener));
  // Off the stage there is nobody to tell yet; spread() makes up for it when the object is added.
  if (auto* shownOn = stage()) shownOn->follow(sharedOf(this));
}

void DisplayObject::removeFrameListener(const FrameListener& listener) {
  std::erase(frameListeners_, listener);
}

bool DisplayObject::awake() const {
  const Stage* shown = stage();
  // Off the stage, or while thrifty_ is off, resting is ignored.
  if (!shown || !shown->thrifty_) return true;
  const DisplayObject* object = this;
  while (object && !object->rests_) object = object->parent_;
  return !object;
}

bool DisplayObject::stirs(int timesASecond) const {
  const Stage* shown = stage();
  return awake() && (!shown || shown->isDue(timesASecond));
}

void DisplayObject::spread(const char* event) {
  // The object must already be in the stage's tree when ADDED_TO_STAGE is spread, since stage() is
  // null before that.
  if (!frameListeners_.empty() && event == std::string_view(ADDED_TO_STAGE)) stage()->follow(sharedOf(this));
  dispatchEvent(event);
}

}  // namespace quorbel
