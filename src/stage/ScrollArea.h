#pragma once

#include "stage/FadingEnds.h"
#include "stage/Quad.h"
#include "stage/ScrollMotion.h"
#include "stage/Sprite.h"
#include "stage/Tween.h"

namespace quorbel {

// Base class of what players scroll up and down. The content follows the finger, goes on after a flick, and
// springs back when it was pulled beyond its ends.
class ScrollArea : public Sprite {
 public:
  explicit ScrollArea(double width = 100, double height = 100) : width_(width), height_(height) {}

  double width() const override { return width_; }
  double height() const override { return height_; }
  void width(double v) override;
  void height(double v) override;
  // 0 is the top; larger values move the content up. If the position is set while a finger scrolls, the
  // finger goes on from there.
  double verticalScrollPosition() const { return position_; }
  void verticalScrollPosition(double v);
  void glideTo(double position, double delay);  // ends early if the player scrolls
  bool turnWheel(double notches) override;
  void render(Painter& painter) override;

 protected:
  void build() override;
  virtual void onScrolled() = 0;                     // moves the content to the scroll position
  virtual bool onFingerDown(Point) { return true; }  // false: this touch does nothing
  // The player swipes to the left, from this point. Returns true if that does something: then nothing
  // scrolls.
  virtual bool onSwipeLeft(Point) { return false; }
  virtual void onFingerUp(Point, double pixelsPerMS) { throwVertically(pixelsPerMS); }
  // The player pulls the content beyond its top or its bottom. Called once in a touch.
  virtual void onPulledBeyond(bool /*top*/) {}
  bool isTap() const { return !taken_; }  // whether the present touch, or else the last one, is a tap

  void throwVertically(double pixelsPerMS);
  void throwTo(double position, double seconds = 0.5);
  void stopHere();
  void finishScrollingVertically();  // brings the content back if it is beyond its ends
  void grownAbove(double height);    // content has come above what is seen, which stays where it is
  void stopDrag() { drag_ = Drag::None; }

  double maximum_ = 0;  // the position at which the last row stands at the bottom
  double _elasticSnapDuration = 0.24;
  double fading_ = FadingEnds::LENGTH;  // length of the fading ends (see FadingEnds)

 private:
  enum class Drag { None, Undecided, Scrolling, Swiping };
  void onTouch(const Touch& touch);
  void onFrame();
  void decide();
  void follow();
  void moveTo(double position);  // may be beyond the ends
  void fly(double position, double seconds, const char* easing, double delay = 0);
  bool isFlying() const;
  void pullTo(double position);
  void take();  // takes the touch from the object under the finger
  void resize();

  double width_, height_, position_ = 0;
  std::shared_ptr<Quad> ground_;  // takes the touches between the rows
  TweenPtr throw_;
  Drag drag_ = Drag::None;
  DragSpeed speed_;
  Point start_, finger_;
  double aim_ = 0;    // where the throw ends
  double from_ = 0;   // position when the finger came down
  double grown_ = 0;  // height that has come above since the finger came down, or since the throw began
  bool pulled_ = false, taken_ = false;
  std::int64_t wheelTurned_ = 0;  // milliseconds; when the wheel was last turned
};

}  // namespace quorbel
