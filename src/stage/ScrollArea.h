#pragma once

#include "stage/FadingEnds.h"
#include "stage/Quad.h"
#include "stage/ScrollMotion.h"
#include "stage/Sprite.h"
#include "stage/Tween.h"

namespace quorbel {

// What moves up and down under the finger: follows it with elastic ends, goes on after a flick, comes back
// within its ends.
class ScrollArea : public Sprite {
 public:
  explicit ScrollArea(double width = 100, double height = 100) : width_(width), height_(height) {}

  double width() const override { return width_; }
  double height() const override { return height_; }
  void width(double v) override;
  void height(double v) override;
  // 0: the top; larger values move the content up. Set under a finger, it goes on from there.
  double verticalScrollPosition() const { return position_; }
  void verticalScrollPosition(double v);
  void glideTo(double position, double delay);  // unless somebody scrolls before it is there
  bool turnWheel(double notches) override;
  void render(Painter& painter) override;

 protected:
  void build() override;
  virtual void onScrolled() = 0;                     // the content takes its new place
  virtual bool onFingerDown(Point) { return true; }  // false: this touch does nothing
  virtual bool onSwipeLeft(Point) { return false; }  // from there; true: it doesn't scroll
  virtual void onFingerUp(Point, double pixelsPerMS) { throwVertically(pixelsPerMS); }
  virtual void onPulledBeyond(bool /*top*/) {}  // an end, once a touch
  bool isTap() const { return !taken_; }        // the present touch, or the last

  void throwVertically(double pixelsPerMS);
  void throwTo(double position, double seconds = 0.5);
  void stopHere();
  void finishScrollingVertically();  // back within the ends
  void grownAbove(double height);    // what is seen stays where it is
  void stopDrag() { drag_ = Drag::None; }

  double maximum_ = 0;  // the position at which the last row stands at the bottom
  double _elasticSnapDuration = 0.24;
  double fading_ = FadingEnds::LENGTH;  // towards an end that it goes on beyond

 private:
  enum class Drag { None, Undecided, Scrolling, Swiping };
  void onTouch(const Touch& touch);
  void onFrame();
  void decide();
  void follow();
  void moveTo(double position);  // also beyond its ends
  void fly(double position, double seconds, const char* easing, double delay = 0);
  bool isFlying() const;
  void pullTo(double position);
  void take();  // the touch, from what is under the finger
  void resize();

  double width_, height_, position_ = 0;
  std::shared_ptr<Quad> ground_;  // takes the touches between the rows
  TweenPtr throw_;
  Drag drag_ = Drag::None;
  DragSpeed speed_;
  Point start_, finger_;
  double aim_ = 0;    // of the throw
  double from_ = 0;   // position when the finger came down
  double grown_ = 0;  // above, since then or since the throw
  bool pulled_ = false, taken_ = false;
  std::int64_t wheelTurned_ = 0;  // when; milliseconds
};

}  // namespace quorbel
