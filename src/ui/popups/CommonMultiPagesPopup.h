#pragma once

#include <vector>

#include "ui/lists/Pager.h"
#include "ui/popups/CommonPopup.h"

namespace quorbel {

// A framed popup with pages side by side, which the player drags, and a dot for each page. Subclasses add at
// least one page in prepareComponents(). When the popup has come, the page sways aside once to show players
// that they can drag it.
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
  void openPage(int index);  // at once; ignores an index without a page

  SpritePtr _container;
  std::vector<SpritePtr> _pages;
  std::shared_ptr<Pager> _pager;
  int _currentPage = 0;

 private:
  void onTouch(const Touch& touch);
  void turn(const Touch& touch);
  void nudge();
  double step() const;

  SpritePtr window_;              // hides what lies beside the frame
  std::shared_ptr<Quad> ground_;  // lets the player drag beside the pages' own pictures
  TweenPtr _scrollTween;
  Point startTouchPoint;
};

}  // namespace quorbel
