#pragma once

#include <optional>
#include <vector>

#include "stage/DisplayObject.h"

namespace quorbel {

struct FrozenDrawing;

// A display object that holds others, its children. Adding a child that is already here only moves it. A
// child that was removed lives on as long as somebody holds it.
class Sprite : public DisplayObject {
 public:
  ~Sprite() override;

  virtual void addChild(const DisplayPtr& child);  // on top
  template <class... Parts>
  void addChildren(const Parts&... parts) {  // the last one on top
    (addChild(parts), ...);
  }
  void addChildAt(const DisplayPtr& child, int index);
  virtual void removeChild(const DisplayPtr& child, bool dispose = false);
  void removeChildren(bool dispose = false);
  int numChildren() const { return int(children_.size()); }
  DisplayPtr childAt(int index) const;               // null outside the range
  int childIndex(const DisplayObject* child) const;  // -1: not a direct child
  void childIndex(const DisplayPtr& child, int index);

  // Draws only what is within the rectangle, in the sprite's own space. Nothing outside it can be touched.
  void clipRect(std::optional<Rectangle> r) { clip_ = r; }
  const std::optional<Rectangle>& clipRect() const { return clip_; }
  void touchGroup(bool v) { touchGroup_ = v; }  // touches on children count as touches on this

  // Draws the children as they look now, until unflatten() is called: later changes don't show.
  virtual void flatten();
  virtual void unflatten();
  bool flattened() const { return frozen_ != nullptr; }

  Rectangle ownBounds() const override;
  void render(Painter& painter) override;
  DisplayObject* hitTest(Point p) override;
  DisplayObject* hitNear(Point p) override;
  void dispose() override;  // disposes everything inside, too

 protected:
  const std::vector<DisplayPtr>& children() const { return children_; }

 private:
  void spread(const char* event) override;

  std::vector<DisplayPtr> children_;
  std::optional<Rectangle> clip_;
  bool touchGroup_ = false;
  std::shared_ptr<FrozenDrawing> frozen_;
};

using SpritePtr = std::shared_ptr<Sprite>;

}  // namespace quorbel
