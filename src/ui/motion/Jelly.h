#pragma once

#include "stage/Quad.h"
#include "stage/Sprite.h"
#include "stage/Tween.h"

namespace quorbel {

// A container whose content can breathe, that is, grow and shrink a little, and squash under the finger, both
// about its centre. addChild() and removeChild() act on the content. Its width and height stay the same while
// it moves.
class Jelly : public Sprite {
 public:
  explicit Jelly(bool animated = false) : standing_(animated) {}

  void addChild(const DisplayPtr& child) override;
  void removeChild(const DisplayPtr& child, bool dispose = false) override;

  void startJellyAnimation();
  void stopJellyAnimation();
  bool animated() const { return standing_ || pressed_; }
  void animated(bool v);
  void setDown();
  void setUp();
  static constexpr double HOP = 0.2;
  void hop(double height = HOP);  // for joy, or to draw the player's eye
  double downScale() const { return downScale_; }

  // The scale and size of the content at rest.
  double scaleX() const override;
  double scaleY() const override;
  void scaleX(double v) override;
  void scaleY(double v) override;
  double width() const override;
  double height() const override;
  void width(double v) override;
  void height(double v) override;

  Rectangle drawn() const override;  // the content alone
  Rectangle atRest() const;          // the content's bounds in here, without its movement

  // Adds an invisible area that can be touched, too. It is centred on the content and then moved by the
  // area's x and y. Other things that can be touched there come first.
  void setHitArea(const Rectangle& area);
  void flatten() override {}
  void unflatten() override {}
  void dispose() override;

 protected:
  void build() override;
  Sprite& content() const { return *containerLayer_; }

 private:
  void onFrame(double seconds);
  void draw();
  void centre();
  void squash(double to, bool ends);
  void move(const TweenPtr& press, bool ends);

  bool standing_, pressed_ = false;
  double time_ = 0, downScale_ = 1;
  SpritePtr animatedLayer_, containerLayer_;
  std::shared_ptr<Quad> hitArea_;
  TweenPtr press_;
};

}  // namespace quorbel
