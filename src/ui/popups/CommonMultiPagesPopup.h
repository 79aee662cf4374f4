#pragma once

#include <vector>

#include "ui/lists/Pager.h"
#include "ui/popups/CommonPopup.h"

namespace quorbel {

// The frame with pages side by side that the player drags through, and a dot for each. Subclasses add their
// pages in prepareComponents(), at least one. Once it has come, the page shown sways aside once, so
// that players see it can be moved.
class CommonMultiPagesPopup : public CommonPopup {
 public:
  static constexpr double GRAVITY_SPEED = 500, SCROLL_OFFSET = 50, ANIMATE_TIME = 0.3;
  using CommonPopup::CommonPopup;
  void appear() override;

 protected:
  void prepareComponents() override;
  void addChildren() override;
  void layout() override;
  void onAppearCompleteHandler() override;
  virtual void onButtonClick() {}
  void addPage(const SpritePtr& page) { _pages.push_back(page); }
  void moveToPage();         // slides to _currentPage
  void openPage(int index);  // at once; nothing for a page that isn't there

  SpritePtr _container;
  std::vector<SpritePtr> _pages;
  std::shared_ptr<Pager> _pager;
  int _currentPage = 0;

 private:
  void onTouch(const Touch& touch);
  void turn(const Touch& touch);
  void nudge();
  double step() const;

  SpritePtr window_;              // around the container
  std::shared_ptr<Quad> ground_;  // lets the player drag beside the pages' own pictures
  TweenPtr _scrollTween;
  Point startTouchPoint;
};

}  // namespace quorbel
