#pragma once

#include <string>

#include "device/EventDispatcher.h"
#include "stage/Geometry.h"
#include "stage/Touch.h"

namespace quorbel {

class Painter;
class Sprite;
class Stage;

// Whatever can stand on the stage. Place, scale (about the pivot), rotation (radians, clockwise), alpha; a
// read of width or height gives the bounds in the parent, a write changes the scale (nine-slices, texts and
// the like lay themselves out anew instead). Raises "addedToStage" and "removedFromStage" while it is being
// added or removed, for everything inside it too.
class DisplayObject : public EventDispatcher {
 public:
  static constexpr const char* ADDED_TO_STAGE = "addedToStage";
  static constexpr const char* REMOVED_FROM_STAGE = "removedFromStage";

  ~DisplayObject() override;

  double x() const { return x_; }
  double y() const { return y_; }
  double pivotX() const { return pivotX_; }
  double pivotY() const { return pivotY_; }
  double rotation() const { return rotation_; }
  double alpha() const { return alpha_; }
  virtual double scaleX() const { return scaleX_; }
  virtual double scaleY() const { return scaleY_; }
  double scale() const { return scaleX(); }
  void x(double v) { x_ = v; }
  void y(double v) { y_ = v; }
  void pivotX(double v) { pivotX_ = v; }
  void pivotY(double v) { pivotY_ = v; }
  void rotation(double v) { rotation_ = v; }
  void alpha(double v) { alpha_ = v; }
  virtual void scaleX(double v) { scaleX_ = v; }
  virtual void scaleY(double v) { scaleY_ = v; }
  void scale(double v) {
    scaleX(v);
    scaleY(v);
  }
  void place(double left, double top) {
    x(left);
    y(top);
  }
  void centrePivot();  // the middle of its own bounds

  virtual double width() const;
  virtual double height() const;
  virtual void width(double v);
  virtual void height(double v);

  bool visible() const { return visible_; }
  void visible(bool v) { visible_ = v; }
  bool touchable() const { return touchable_; }
  void touchable(bool v) { touchable_ = v; }
  const std::string& name() const { return name_; }  // scripts and forms find it by this
  void name(std::string v) { name_ = std::move(v); }

  Sprite* parent() const { return parent_; }
  Stage* stage() const;  // none while it is not shown
  const DisplayObject* root() const;
  bool contains(const DisplayObject* object) const;  // itself or anything inside
  void removeFromParent(bool dispose = false);
  virtual void dispose();  // drops listeners; a second call does nothing
  bool disposed() const { return disposed_; }

  Matrix matrix() const;                               // to the parent
  Matrix matrixTo(const DisplayObject* space) const;   // any object of the same tree; none: the stage
  Rectangle bounds(const DisplayObject* space) const;  // none: the stage
  virtual Rectangle drawn() const;                     // what is seen of it, in the parent
  Point middle() const { return drawn().centre(); }
  Point toGlobal(Point p) const;
  Point toLocal(Point global) const;

  // Bounds in the object's own space. Invisible children don't count, transparent ones do.
  virtual Rectangle ownBounds() const = 0;
  virtual void render(Painter& painter) = 0;
  // The topmost touchable object under the point (in its own space).
  virtual DisplayObject* hitTest(Point p);

  // The topmost object whose margin lies here: buttons reach further than they are drawn. The stage decides
  // whether the touch is theirs.
  virtual DisplayObject* hitNear(Point) { return nullptr; }

  // The wheel turns over it, by notches down; true: it scrolls, by NOTCH of its height for each.
  virtual bool turnWheel(double) { return false; }
  static constexpr double NOTCH = 0.15;

  // Touches on this object or anything inside it, up to the stage.
  using TouchListener = Callback<const Touch&>;
  void addTouchListener(TouchListener listener);
  void removeTouchListener(const TouchListener& listener);
  bool listensToTouches() const { return !touchListeners_.empty(); }

  // Seconds since the last frame, while the object is on the stage. The same listener is kept once.
  using FrameListener = Callback<double>;
  void addFrameListener(FrameListener listener);
  void removeFrameListener(const FrameListener& listener);

  // For endless decorations, which would keep the screen awake (see Stage). Both are always true in frames of
  // a stepped clock.
  bool awake() const;                  // neither it nor a parent rests: its animations go on
  bool stirs(int timesASecond) const;  // awake, and due to move in this frame
  void rests(bool v) { rests_ = v; }   // nobody looks at it now

 protected:
  DisplayObject() = default;
  virtual void spread(const char* event);  // to everything inside, parent first

 private:
  friend class Sprite;
  friend class Stage;

  double x_ = 0, y_ = 0, pivotX_ = 0, pivotY_ = 0, scaleX_ = 1, scaleY_ = 1, rotation_ = 0, alpha_ = 1;
  bool visible_ = true, touchable_ = true, disposed_ = false, rests_ = false;
  Sprite* parent_ = nullptr;
  std::string name_;
  std::vector<TouchListener> touchListeners_;
  std::vector<FrameListener> frameListeners_;
};

using DisplayPtr = std::shared_ptr<DisplayObject>;

}  // namespace quorbel
