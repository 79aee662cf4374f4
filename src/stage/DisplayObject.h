#pragma once

#include <string>

#include "device/EventDispatcher.h"
#include "stage/Geometry.h"
#include "stage/Touch.h"

namespace quorbel {

class Painter;
class Sprite;
class Stage;

// Base class of everything that can stand on the stage. An object is scaled and rotated (radians, clockwise)
// around its pivot. width() and height() return the room that it takes in its parent; setting them changes
// the scale, but nine-slices, texts and the like lay themselves out anew instead. An object raises
// "addedToStage" and "removedFromStage" while it is being added or removed, and so does everything inside it.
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
  void centrePivot();  // puts the pivot into the middle of the object

  virtual double width() const;
  virtual double height() const;
  virtual void width(double v);
  virtual void height(double v);

  bool visible() const { return visible_; }
  void visible(bool v) { visible_ = v; }
  bool touchable() const { return touchable_; }
  void touchable(bool v) { touchable_ = v; }
  const std::string& name() const { return name_; }  // scripts and forms find the object by its name
  void name(std::string v) { name_ = std::move(v); }

  Sprite* parent() const { return parent_; }
  Stage* stage() const;  // null while the object is not on the stage
  const DisplayObject* root() const;
  bool contains(const DisplayObject* object) const;  // true for the object itself and everything inside it
  void removeFromParent(bool dispose = false);
  virtual void dispose();  // removes all listeners; a second call does nothing
  bool disposed() const { return disposed_; }

  Matrix matrix() const;  // from the object's space into its parent's
  // From the object's space into that of another object of the same tree; null means the stage.
  Matrix matrixTo(const DisplayObject* space) const;
  Rectangle bounds(const DisplayObject* space) const;  // the object's bounds in such a space
  virtual Rectangle drawn() const;                     // where the object is seen, in its parent's space
  Point middle() const { return drawn().centre(); }
  Point toGlobal(Point p) const;
  Point toLocal(Point global) const;

  // Bounds in the object's own space. Invisible children don't count, transparent ones do.
  virtual Rectangle ownBounds() const = 0;
  virtual void render(Painter& painter) = 0;
  // Returns the topmost touchable object at a point of this object's own space.
  virtual DisplayObject* hitTest(Point p);

  // Returns the topmost button that has this point on its margin: buttons can be touched a little beside
  // their picture. The stage decides whether the button gets the touch.
  virtual DisplayObject* hitNear(Point) { return nullptr; }

  // Called when the mouse wheel is turned over the object, with the notches that it was turned down. Returns
  // true if the object scrolls: each notch moves the content by the share NOTCH of the object's height.
  virtual bool turnWheel(double) { return false; }
  static constexpr double NOTCH = 0.15;

  // Called for each touch on this object or on anything inside it.
  using TouchListener = Callback<const Touch&>;
  void addTouchListener(TouchListener listener);
  void removeTouchListener(const TouchListener& listener);
  bool listensToTouches() const { return !touchListeners_.empty(); }

  // Called in each frame while the object is on the stage, with the seconds since the last frame. Adding a
  // listener twice changes nothing.
  using FrameListener = Callback<double>;
  void addFrameListener(FrameListener listener);
  void removeFrameListener(const FrameListener& listener);

  // For decorations that move for ever: they should stand still while nobody looks at them (see Stage). While
  // a script or a test steps the clock, the first two always return true.
  bool awake() const;                  // whether it should move at all: neither it nor a parent rests
  bool stirs(int timesASecond) const;  // whether it should move in this frame, so many times a second
  void rests(bool v) { rests_ = v; }   // true while it should stand still, as behind a popup

 protected:
  DisplayObject() = default;
  virtual void spread(const char* event);  // raises the event here and then in everything inside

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
