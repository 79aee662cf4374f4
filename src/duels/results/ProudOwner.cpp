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
constexpr double RADIUS = 122;               // of what he holds, in his own points
constexpr double ANGLE = 0.9, APART = 0.77;  // radians from its top to his head, and from there to a hand
constexpr double SIZE = 0.62, ABOVE = 61;    // of his bust; how far its middle is beyond the edge
constexpr double SMALLEST = 0.72;            // of that size
constexpr Point SHOULDER{AvatarPainter::SHOULDER.x,
                         AvatarPainter::SHOULDER.y - AvatarPainter::AVATAR_SIZE / 2.0};  // from that middle
constexpr double HAIR = 85, HIGH_HAIR = 98;  // from there to the side, and up
constexpr double UPRIGHT = 0.1;              // radians: he doesn't quite lie
constexpr double HIDDEN = 170;               // how far he is behind it at first
constexpr double HAND = 0.85, GRIP = -6;     // its size; from the edge to its middle
constexpr double WRIST = 6;                  // from the edge to where the sleeve ends, below that hand
constexpr double COMES = 1.15, RISING = 0.45, HANDS = 0.25;  // seconds; the hands come first

double risen(double since) { return since <= 0 ? 0 : easing("easeOutBack")(std::min(since / RISING, 1.0)); }

Point around(double angle, double away) { return {away * std::sin(angle), -away * std::cos(angle)}; }

}  // namespace

void ProudOwner::build() {
  touchable(false);
  arms_ = make<HuggingArms>(SIZE);
  bust_ = make<UserAvatarIcon>();
  bust_->leaveDisc();
  bust_->scale(SIZE);
  addChildren(arms_, bust_);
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
  const double beside = (std::min(x(), Dimension::stageWidth() - x()) / size - HAIR) / (RADIUS + ABOVE);
  const double above = (y() / size - HIGH_HAIR) / (RADIUS + ABOVE);
  angle_ = std::max(ANGLE, std::acos(std::clamp(above, 0.0, 1.0)));
  angle_ = std::min(angle_, std::asin(std::clamp(beside, 0.0, 1.0)));
  // Where there is too little room for both he is a little smaller.
  const double room = (y() / size - RADIUS * std::cos(angle_)) / (ABOVE * std::cos(angle_) + HIGH_HAIR);
  bust_->scale(SIZE * std::clamp(room, SMALLEST, 1.0));
  bust_->playerInfo(UserInfo::instance());
  bust_->mood(Mood::Triumphant);
  const std::string avatar = UserInfo::instance()->avatarStr();
  arms_->dress(avatar);
  for (int i = 0; i < hands_->numChildren(); ++i)
    static_cast<Image&>(*hands_->childAt(i)).color(skinOf(avatar));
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
  const double since = time_ - COMES, up = std::min(risen(since), 1.0);  // his chest never leaves it
  const double above = ABOVE * bust_->scale() / SIZE;  // smaller he is nearer: his chest reaches it
  const double away = RADIUS + above - HIDDEN * (1 - up) + BOBS * std::sin(A_SECOND * since);
  bust_->visible(since > 0);
  const Point middle = around(angle_, away);
  bust_->place(middle.x, middle.y);
  bust_->rotation(angle_ - UPRIGHT + NODS * std::sin(A_SECOND / 2 * since));
  arms_->visible(up > 0.3);  // before, they would reach out from behind his fists
  const double grip = risen(since + HANDS);
  for (int i = 0; i < hands_->numChildren(); ++i) {
    const int side = 2 * i - 1;
    DisplayObject& hand = *hands_->childAt(i);
    hand.rotation(angle_ + side * APART);
    hand.visible(since + HANDS > 0);
    hand.scale(HAND * grip);
    const Point grasp = around(hand.rotation(), RADIUS + GRIP),
                wrist = around(hand.rotation(), RADIUS + WRIST);
    hand.place(grasp.x, grasp.y);
    arms_->reach(i, bust_->matrix().apply({side * SHOULDER.x, SHOULDER.y}), wrist);
  }
}

}  // namespace quorbel
