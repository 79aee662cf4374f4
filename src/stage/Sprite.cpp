#include "stage/Sprite.h"

#include <algorithm>

#include "stage/FrozenDrawing.h"
#include "stage/Painter.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {

// A container that has faded away, or hasn't appeared yet, takes no touches for its children. A transparent
// surface may be touched.
bool hasFaded(const DisplayObject& child) {
  constexpr double FADED = 0.1;
  return child.alpha() < FADED && dynamic_cast<const Sprite*>(&child);
}

}  // namespace

Sprite::~Sprite() {
  for (const auto& child : children_) child->parent_ = nullptr;
}

void Sprite::addChild(const DisplayPtr& child) { Sprite::addChildAt(child, numChildren()); }

void Sprite::addChildAt(const DisplayPtr& child, int index) {
  if (!child || child->contains(this)) return;
  if (child->parent_ == this) return childIndex(child, index);
  child->removeFromParent();
  children_.insert(children_.begin() + std::clamp(index, 0, numChildren()), child);
  child->parent_ = this;
  if (stage()) child->spread(ADDED_TO_STAGE);
}

void Sprite::removeChild(const DisplayPtr& child, bool disposing) {
  auto found = std::find(children_.begin(), children_.end(), child);
  if (found == children_.end()) return;
  const DisplayPtr kept = child;  // the argument may live in the list
  if (stage()) kept->spread(REMOVED_FROM_STAGE);
  // A listener may have taken it away already.
  found = std::find(children_.begin(), children_.end(), kept);
  if (found != children_.end()) {
    children_.erase(found);
    kept->parent_ = nullptr;
  }
  if (disposing) kept->dispose();
}

void Sprite::removeChildren(bool disposing) {
  while (!children_.empty()) removeChild(children_.back(), disposing);
}

DisplayPtr Sprite::childAt(int index) const {
  return index >= 0 && index < numChildren() ? children_[std::size_t(index)] : nullptr;
}

int Sprite::childIndex(const DisplayObject* child) const {
  for (int i = 0; i < numChildren(); ++i) {
    if (children_[std::size_t(i)].get() == child) return i;
  }
  return -1;
}

void Sprite::childIndex(const DisplayPtr& child, int index) {
  const DisplayPtr kept = child;
  if (std::erase(children_, kept) == 0) return;
  children_.insert(children_.begin() + std::clamp(index, 0, numChildren()), kept);
}

void Sprite::flatten() {
  if (!frozen_) frozen_ = std::make_shared<FrozenDrawing>();
}

void Sprite::unflatten() { frozen_ = nullptr; }

Rectangle Sprite::ownBounds() const {
  Rectangle bounds;
  for (const auto& child : children_) {
    if (child->visible()) bounds = bounds.united(child->matrix().bounds(child->ownBounds()));
  }
  return clip_ ? bounds.intersected(*clip_) : bounds;
}

void Sprite::render(Painter& painter) {
  if (frozen_ && frozen_->taken) return painter.replay(*frozen_);
  const auto drawing = frozen_;
  if (drawing) painter.beginRecording(*drawing);
  if (clip_) painter.pushClip(*clip_);
  for (std::size_t i = 0; i < children_.size(); ++i) painter.draw(*children_[i]);
  if (clip_) painter.popClip();
  if (drawing) {
    painter.endRecording();
    drawing->taken = true;
    painter.replay(*drawing);
  }
}

DisplayObject* Sprite::hitTest(Point p) {
  if (!visible() || !touchable() || (clip_ && !clip_->contains(p))) return nullptr;
  for (auto child = children_.rbegin(); child != children_.rend(); ++child) {
    if (hasFaded(**child)) continue;
    if (auto* hit = (*child)->hitTest((*child)->matrix().inverted().apply(p)))
      return touchGroup_ ? this : hit;
  }
  return nullptr;
}

DisplayObject* Sprite::hitNear(Point p) {
  if (!visible() || !touchable() || (clip_ && !clip_->contains(p))) return nullptr;
  for (auto child = children_.rbegin(); child != children_.rend(); ++child) {
    if (hasFaded(**child)) continue;
    if (auto* near = (*child)->hitNear((*child)->matrix().inverted().apply(p))) return near;
  }
  return nullptr;
}

void Sprite::dispose() {
  if (disposed()) return;
  const auto inside = children_;
  for (const auto& child : inside) child->dispose();
  DisplayObject::dispose();
}

void Sprite::spread(const char* event) {
  DisplayObject::spread(event);
  const auto inside = children_;
  for (const auto& child : inside) {
    // The listeners above may have changed who is here.
    if (child->parent() == this && stage()) child->spread(event);
  }
}

}  // namespace quorbel
