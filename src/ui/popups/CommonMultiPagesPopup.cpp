#include "ui/popups/CommonMultiPagesPopup.h"

#include <algorithm>
#include <cmath>

#include "core/Dimension.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {
constexpr double RIM = 16;                // of the frame
constexpr double DOTS = 64, FLOOR = 120;  // from its foot
constexpr double NUDGE = 36;              // points
constexpr double NUDGE_AFTER = 0.6, NUDGE_SECONDS = 1.2;
}  // namespace

void CommonMultiPagesPopup::prepareComponents() {
  CommonPopup::prepareComponents();
  _pager = make<Pager>();
  window_ = make<Sprite>();
  _container = make<Sprite>();
  _container->addTouchListener({this, &CommonMultiPagesPopup::onTouch});
  ground_ = make<Quad>(1, 1);
  ground_->alpha(0);
}

void CommonMultiPagesPopup::addChildren() {
  CommonPopup::addChildren();
  window_->addChild(_container);
  _item->addChild(window_);
  _item->addChild(_pager);
}

double CommonMultiPagesPopup::step() const { return Dimension::stageWidth() / Dimension::relativeScale(); }

void CommonMultiPagesPopup::layout() {
  CommonPopup::layout();
  // Pages beside the frame, and under its rim, are not seen.
  window_->clipRect(Rectangle{RIM, 0, _bg->width() - 2 * RIM, _bg->y() + _bg->height()});
  const double top = _closeButton->y() + 1.1 * _closeButton->height();
  ground_->width(step() * double(_pages.size()));
  ground_->height(_bg->y() + _bg->height() - top);
  ground_->y(top);
  _container->addChild(ground_);
  centreOnFrame(*_pages.front());
  for (std::size_t i = 0; i < _pages.size(); ++i) {
    _pages[i]->place(_pages.front()->x() + step() * double(i), top);
    _container->addChild(_pages[i]);
  }
  _pager->addPages(int(_pages.size()));
  _pager->pivotX(_pager->width() / 2);
  _pager->place(_bg->width() / 2, _bg->y() + _bg->height() - DOTS);
  layFloor(_bg->y() + _bg->height() - FLOOR);
}

void CommonMultiPagesPopup::appear() {
  openPage(0);
  CommonPopup::appear();
}

void CommonMultiPagesPopup::onAppearCompleteHandler() {
  CommonPopup::onAppearCompleteHandler();
  if (_pages.size() > 1) nudge();
}

// The page sways so little and so slowly that the player can go on reading. The next page is too far away to
// be seen.
void CommonMultiPagesPopup::nudge() {
  const bool isLast = _currentPage + 1 == int(_pages.size());
  const auto sway = [this, home = -_currentPage * step(), far = isLast ? NUDGE : -NUDGE](double way) {
    _container->x(home + far * (1 - std::cos(2 * M_PI * way)) / 2);
  };
  _scrollTween = Stage::current()->clock()->tween(_container.get(), NUDGE_SECONDS);
  _scrollTween->delay(NUDGE_AFTER).value(0, 1, sway);
}

void CommonMultiPagesPopup::openPage(int index) {
  if (index < 0 || index >= int(_pages.size())) return;
  if (_scrollTween) _scrollTween->cancel();
  _currentPage = index;
  _container->x(-index * step());
  _pager->markPage(index);
}

void CommonMultiPagesPopup::moveToPage() {
  if (_scrollTween) _scrollTween->cancel();
  _scrollTween = Stage::current()->clock()->tween(_container.get(), ANIMATE_TIME, "easeOut");
  _scrollTween->x(-_currentPage * step());
  _scrollTween->onComplete = {this, [this] { _pager->markPage(_currentPage); }};
}

void CommonMultiPagesPopup::onTouch(const Touch& touch) {
  if (touch.phase == TouchPhase::Began) {
    if (_scrollTween) _scrollTween->cancel();
    startTouchPoint = touch.global;
  } else {
    _container->x(_container->x() + touch.global.x - touch.previousGlobal.x);
  }
  if (touch.phase != TouchPhase::Ended) return;
  turn(touch);
  moveToPage();
}

// Far enough across the middle, or fast enough, turns the page.
void CommonMultiPagesPopup::turn(const Touch& touch) {
  const double distance = touch.global.x - startTouchPoint.x;
  const double middle = Dimension::halfStageWidth() / Dimension::relativeScale();
  const bool fast = std::fabs(distance) > GRAVITY_SPEED * (touch.time - touch.began);
  const int last = int(_pages.size()) - 1;
  if (distance < -SCROLL_OFFSET && (touch.global.x < middle || fast) && _container->x() > -last * step()) {
    _currentPage = std::min(_currentPage + 1, last);
  } else if (distance > SCROLL_OFFSET && (touch.global.x > middle || fast) && _container->x() < 0) {
    _currentPage = std::max(_currentPage - 1, 0);
  }
}

}  // namespace quorbel
