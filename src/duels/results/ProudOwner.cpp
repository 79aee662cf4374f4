#include "duels/results/ProudOwner.h"

#include <algorithm>
#include <cmath>

#include "player/UserInfo.h"
#include "stage/Easing.h"

namespace quorbel {

namespace {

constexpr int STEPS = 30;
constexpr double RADIUS = 122;              // of what he holds, in his own points
constexpr double SIDE = 0.9, APART = 0.62;  // radians from its top to his head, and from there to a hand
constexpr double SIZE = 0.7, CHIN = 30, TILT = 0.42;  // below the middle of the head's picture; of the head
constexpr double HIDDEN = 150, GRIP = 4;  // how far he is behind it at first; his hands, over its edge
constexpr double COMES = 1.15, RISING = 0.45, HANDS = 0.25;  // seconds; the hands come first

double risen(double since) { return since <= 0 ? 0 : easing("easeOutBack")(std::min(since / RISING, 1.0)); }

}  // namespace

void ProudOwner::build() {
  touchable(false);
  head_ = make<UserAvatarIcon>();
  head_->leaveDisc();
  head_->scale(SIZE);
  addChild(head_);
  hands_->touchable(false);
  for (const double side : {-1, 1}) {
    const auto hand = picture("glove");
    hand->centrePivot();
    hand->rotation(SIDE + side * APART);
    hands_->addChild(hand);
  }
  addFrameListener({this, &ProudOwner::onFrame});
}

void ProudOwner::comeBehind(const DisplayObject& won, Side side) {
  const Rectangle box = won.bounds(parent());
  scale(box.width / 2 / RADIUS);
  place(box.centre().x, box.centre().y);
  scaleX(side * scaleY());
  hands_->scaleX(scaleX());
  hands_->scaleY(scaleY());
  hands_->place(x(), y());
  head_->playerInfo(UserInfo::instance());
  head_->mood(Mood::Triumphant);
  time_ = 0;
  show();
}

void ProudOwner::onFrame(double seconds) {
  if (!awake()) return;
  time_ += seconds;
  if (time_ < COMES + RISING || stirs(STEPS)) show();
}

// He bobs, and nods in half that time.
void ProudOwner::show() {
  constexpr double BOBS = 5, A_SECOND = 4.2, NODS = 0.06;
  const double since = time_ - COMES, up = risen(since);
  const double away = RADIUS + CHIN - HIDDEN * (1 - up) + BOBS * std::sin(A_SECOND * since);
  head_->visible(since > 0);
  head_->place(away * std::sin(SIDE), -away * std::cos(SIDE));
  head_->rotation(TILT + NODS * std::sin(A_SECOND / 2 * since));
  const double grip = risen(since + HANDS);
  for (int i = 0; i < hands_->numChildren(); ++i) {
    DisplayObject& hand = *hands_->childAt(i);
    hand.visible(since + HANDS > 0);
    hand.scale(grip);
    hand.place((RADIUS + GRIP) * std::sin(hand.rotation()), -(RADIUS + GRIP) * std::cos(hand.rotation()));
  }
}

}  // namespace quorbel
