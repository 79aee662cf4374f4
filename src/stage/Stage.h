#pragma once

#include <vector>

#include "device/Bitmap.h"
#include "device/Window.h"
#include "stage/AnimationClock.h"
#include "stage/Sprite.h"

namespace quorbel {

class Painter;

// The root of everything that is shown. Its measures are points, not pixels. It gives each touch to the
// topmost touchable object under the finger, and then to that object's parents. Only one finger counts at a
// time: the first, unless it just holds the phone.
//
// What keeps the screen awake: each drawn frame warms the phone, so while somebody plays a frame is drawn
// only if it looks different from the last one. Nobody has to announce a change. Objects that are invisible,
// off the stage or hidden by an opaque picture cost nothing, and neither do tweens that have ended or change
// nothing. Decorations that move for ever ask before each step whether they should:
//   void Lamp::onFrame(double seconds) {
//     if (!awake()) return;          // behind a form or a popup
//     time_ += seconds;
//     if (stirs(15)) shine(time_);   // 15 times a second, in the same frames as the others; 30 for edges
//   }
class Stage : public Sprite {
 public:
  static Stage* current();  // the only stage; null before there is one

  Stage(double width, double height);
  ~Stage() override;
  double stageWidth() const { return width_; }
  double stageHeight() const { return height_; }
  const ClockPtr& clock() const { return clock_; }

  double untouched() const { return shown_ - touched_; }  // seconds since a touch, a key or a new screen
  // True while somebody plays. Otherwise every frame is drawn, as scripts take pictures of them.
  void thrifty(bool v) { thrifty_ = v; }

  // Switches touches on or off for the whole stage. Every change of screen switches them on again.
  void takesTouches(bool v) {
    takesTouches_ = v;
    touched_ = shown_;
  }
  bool takesTouches() const { return takesTouches_; }

  // Gives the rest of the present touch to an object that contains the touched one: a list takes it when it
  // begins to scroll. The touched object is told that it has lost the touch. If the new owner is the stage,
  // all objects have lost it, and the touch is over.
  void takeTouch(DisplayObject& owner);

  // Sends all fingers that come down from now on to this listener, several at a time and without a target.
  // What is on the stage gets none. Only the last listener that was set counts.
  void fingerListener(Callback<const Touch&> listener) { fingerListener_ = std::move(listener); }

  void handle(const WindowEvent& event);  // fingers and the wheel, in pixels of the screen, and keys

  // Sends keys and typed text to this listener. Only the last one that was set counts.
  void keyListener(Callback<const WindowEvent&> listener) { keyListener_ = std::move(listener); }
  void nextFrame(double seconds);  // per-frame listeners, then the clock; not called in the background
  bool draw();                     // false: the frame looks like the last one, which stays on the screen
  void expose();                   // the last frame was lost: the next one is drawn in any case
  Bitmap picture();                // what was last drawn
  int drawCalls() const { return drawCalls_; }

  Rectangle ownBounds() const override { return {0, 0, width_, height_}; }
  DisplayObject* hitTest(Point p) override;
  DisplayObject* touched(Point global);  // the object that a finger at this point would touch
  // Returns the object that is told of touches on `hit`: this one, or the next around it that listens. Null
  // if there is none but the stage.
  static const DisplayObject* hearer(const DisplayObject* hit);

 private:
  friend class DisplayObject;
  bool isDue(int timesASecond) const;
  void touch(TouchPhase phase, Point global);
  void tell(const Touch& touch, const DisplayObject* before = nullptr);
  // Whether the present finger just holds the phone, and the one at `next` plays.
  bool onlyHolds(Point next) const;
  void wheel(Point global, double notches);
  // Calls the frame listeners of this object from now on.
  void follow(const std::shared_ptr<DisplayObject>& object);

  double width_, height_;
  ClockPtr clock_;
  bool takesTouches_ = true, thrifty_ = false;
  Touch touch_;
  Point start_;  // where the present touch began
  int finger_ = 0;
  Callback<const WindowEvent&> keyListener_;
  Callback<const Touch&> fingerListener_;
  std::vector<std::weak_ptr<DisplayObject>> followers_;
  std::shared_ptr<Painter> painter_;
  int drawCalls_ = 0;
  double shown_ = 0, before_ = 0;  // seconds that were shown until this frame, and until the last one
  double touched_ = 0;
};

}  // namespace quorbel
