#include "social/friends/FriendsScrollableRenderer.h"

#include <algorithm>
#include <cmath>

#include "core/Dimension.h"
#include "social/friendName.h"
#include "stage/Stage.h"
#include "ui/layout/Parts.h"
#include "ui/motion/Verdict.h"

namespace quorbel {

namespace {
constexpr double AVATAR = 0.34, EDGE = 18, WAITING = 0.5, SIGN = 0.8;
constexpr Point CALL{84, 28};                                         // the size of its word
constexpr double DRAG = 10, BEFORE_ACTING = 0.2, BEFORE_SHINE = 0.5;  // points, seconds
constexpr double PRESSED = 0.96, SINKS = 0.1;                         // size, seconds
}  // namespace

void FriendsScrollableRenderer::build() {
  card_ = make<Sprite>();
  ground_ = panel("rect_white");
  avatar_ = make<UserAvatarIcon>(false);
  avatar_->scale(AVATAR);
  name_ = words("", styles::TEXT.sized(34), 100, 100);
  name_->hAlign(Align::Left);
  sign_ = picture("challenge_sign", SIGN);
  call_ = words("Défier", styles::HINT, CALL.x, CALL.y);
  card_->addChildren(ground_, avatar_, name_, sign_, call_);
  addChild(card_);
  addTouchListener({this, &FriendsScrollableRenderer::onTouch});
  addFrameListener({this, &FriendsScrollableRenderer::refresh});  // a challenge may run out at any time
  Stage::current()->clock()->delayCall({this, &FriendsScrollableRenderer::shine}, BEFORE_SHINE);
}

// One light runs down over the signs of all rows.
void FriendsScrollableRenderer::shine() {
  constexpr double EACH = 0.12;
  const double row = size_.y > 0 ? std::max(0.0, y() / size_.y) : 0;
  Stage::current()->clock()->delayCall({this, [this] { glint(*sign_); }}, EACH * (row + 1));
}

void FriendsScrollableRenderer::data(const ScrollableDataPtr& cell) {
  if (cell == cell_) return;
  cell_ = cell;
  const auto& user = shown()->remoteUser();
  name_->text(friendName(user->name()));
  avatar_->playerInfo(user);
  avatar_->name("Profil de " + name_->text());
  refresh();
}

void FriendsScrollableRenderer::refresh() {
  if (cell_) card_->alpha(shown()->canBeChallenged() ? 1 : WAITING);
}

void FriendsScrollableRenderer::layout() {
  const double height = size_.y - GAP, face = AVATAR * BaseAvatarIcon::BORDER_WIDTH;
  ground_->width(size_.x);
  ground_->height(height);
  avatar_->place(EDGE + face / 2, height / 2 - 2);
  name_->place(2 * EDGE + face, 0);
  call_->place(size_.x - EDGE - CALL.x, (height + sign_->height() - CALL.y) / 2 - 4);
  sign_->place(call_->x() + (CALL.x - sign_->width()) / 2, call_->y() - sign_->height() + 2);
  name_->width(call_->x() - name_->x() - EDGE);
  name_->height(height - 4);
}

void FriendsScrollableRenderer::onTouch(const Touch& touch) {
  const Point at = touch.global;
  if (touch.phase == TouchPhase::Began) {
    start_ = at;
    dragged_ = !active();
    if (!dragged_) resize(1, PRESSED, SINKS, "easeOut");
  }
  const double way = std::hypot(at.x - start_.x, at.y - start_.y);
  if (!dragged_ && (touch.isLost || way > DRAG * Dimension::realScale())) {
    dragged_ = true;
    resize(card_->scaleX(), 1, SINKS, "easeOut");
  }
  if (touch.phase == TouchPhase::Ended && !dragged_ && active() && cell_) onTap(touch.isOn(*avatar_));
}

void FriendsScrollableRenderer::resize(double from, double to, double seconds, const char* easing) {
  press_->startScale(from);
  press_->endScale(to);
  press_->init(card_.get(), seconds, easing);
  press_->start();
}

// Nothing else can be tapped until it has acted.
void FriendsScrollableRenderer::onTap(bool onFace) {
  resize(0.9, 1, 0.8, "lightEaseOutElastic");
  Stage::current()->takesTouches(false);
  const auto act = [tapped = shown(), onFace] {
    Stage::current()->takesTouches(true);
    if (onFace)
      tapped->openProfile();
    else
      tapped->doAction();
  };
  Stage::current()->clock()->delayCall({Stage::current(), act}, BEFORE_ACTING);
}

}  // namespace quorbel
