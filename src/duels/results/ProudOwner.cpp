#include "duels/results/ProudOwner.h"

#include <algorithm>
#include <cmath>

#include "core/Dimension.h"
#include "player/UserInfo.h"
#include "player/avatar/skin.h"
#include "stage/Easing.h"

namespace quorbel {

namespace {

constexpr int STEPS = 30;
constexpr double RADIUS = 122;                // of what he holds, in his own points
constexpr double ANGLE = 0.9, APART = 0.62;   // radians from its top to his head, and from there to a hand
constexpr double SIZE = 0.7, CHIN = 30;       // below the middle of the head's picture
constexpr double UPRIGHT = 0.3;               // radians: his neck is behind what he holds, but he doesn't lie
constexpr double HAIR = 96, HIGH_HAIR = 110;  // from that middle to the side, and up
constexpr double HIDDEN = 150;                // how far he is behind it at first
constexpr double HAND = 0.85, GRIP = -6;      // its size; from the edge to its middle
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
  for (int i = 0; i < 2; ++i) {
    const auto hand = picture("panel_hand");
    hand->centrePivot();
    hands_->addChild(hand);
  }
  addFrameListener({this, &ProudOwner::onFrame});
}

void ProudOwner::comeBehind(const DisplayObject& won, Side side) {
  const Rectangle box = won.bounds(parent());
  won_ = &won;
  side_ = side;
  const double size = box.width / 2 / RADIUS;
  size_ = size / won.scale();
  place(box.centre().x, box.centre().y);
  hands_->place(x(), y());
  // Nothing of his hair is cut: lower at its side, rather than above the stage.
  const double beside = (std::min(x(), Dimension::stageWidth() - x()) / size - HAIR) / (RADIUS + CHIN);
  const double above = (y() / size - HIGH_HAIR) / (RADIUS + CHIN);
  angle_ = std::max(ANGLE, std::acos(std::clamp(above, 0.0, 1.0)));
  angle_ = std::min(angle_, std::asin(std::clamp(beside, 0.0, 1.0)));
  head_->playerInfo(UserInfo::instance());
  head_->mood(Mood::Triumphant);
  for (int i = 0; i < hands_->numChildren(); ++i)
    static_cast<Image&>(*hands_->childAt(i)).color(skinOf(UserInfo::instance()->avatarStr()));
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
  const double size = size_ * won_->scale();
  for (Sprite* part : {static_cast<Sprite*>(this), hands_.get()}) {
    part->scaleX(side_ == LEFT ? -size : size);
    part->scaleY(size);
  }
  const double since = time_ - COMES, up = risen(since);
  const double away = RADIUS + CHIN - HIDDEN * (1 - up) + BOBS * std::sin(A_SECOND * since);
  head_->visible(since > 0);
  head_->place(away * std::sin(angle_), -away * std::cos(angle_));
  head_->rotation(angle_ - UPRIGHT + NODS * std::sin(A_SECOND / 2 * since));
  const double grip = risen(since + HANDS);
  for (int i = 0; i < hands_->numChildren(); ++i) {
    DisplayObject& hand = *hands_->childAt(i);
    hand.rotation(angle_ + (2 * i - 1) * APART);
    hand.visible(since + HANDS > 0);
    hand.scale(HAND * grip);
    hand.place((RADIUS + GRIP) * std::sin(hand.rotation()), -(RADIUS + GRIP) * std::cos(hand.rotation()));
  }
}

}  // namespace quorbel
