#include "profile/settings/Onlooker.h"

#include "player/UserInfo.h"

namespace quorbel {

namespace {
constexpr double CROWN = 128, SEEN = 180;    // of a face: above its middle; from there down to the mouth
constexpr double TALLER = 14;                // than the box
constexpr double HAND = 128, OVERLAPS = 15;  // from its middle; what lies on the board
constexpr double BESIDE = 30, FRAME = 9, ABOVE = 200;  // of the box, which goes on behind the page's head
constexpr double SEAM = 3;                             // from here to the edge of the board
constexpr double DRAPE = 0.8;
}  // namespace

void Onlooker::build() {
  touchable(false);
  box_ = panel("panel_board");
  inside_->addChild(rays_);
  for (auto& drape : drapes_) {
    drape = panel("news_drape");
    drape->height(drape->height() + ABOVE);
    inside_->addChild(drape);
  }
  opening_->addChildren(box_, inside_, face_);
  addChild(opening_);
  face_->leaveDisc();
  mood_ = make<PassingMood>(face_);
  for (auto& hand : hands_) addChild(hand = picture("panel_hand"));
  leap_ = make<PopIn>();
  leap_->addHero(face_);
  height(height_);
}

void Onlooker::height(double v) {
  height_ = v;
  const double scale = (v + TALLER) / SEEN, middle = width_ / 2;
  opening_->clipRect(Rectangle{0, -ABOVE, width_, ABOVE + v + SEAM});
  box_->width(width_ - 2 * BESIDE);
  box_->height(2 * v + ABOVE);
  box_->place(BESIDE, -ABOVE);
  inside_->clipRect(Rectangle{BESIDE + FRAME, -ABOVE, width_ - 2 * (BESIDE + FRAME), ABOVE + v + SEAM});
  face_->scale(scale);
  face_->place(middle, CROWN * scale - TALLER);
  rays_->place(middle, face_->y());
  for (const int side : {-1, 1}) {
    auto& drape = *drapes_[side > 0];
    drape.scaleX(-side * DRAPE);
    drape.place(middle + side * (middle - BESIDE - FRAME), -ABOVE);
    auto& hand = *hands_[side > 0];
    hand.scaleX(-side * scale);
    hand.scaleY(scale);
    hand.place(middle + side * HAND * scale, v + OVERLAPS * scale - hand.height());
  }
}

void Onlooker::refresh() {
  mood_->settle();
  face_->playerInfo(UserInfo::instance());
}

void Onlooker::switched(bool on) {
  mood_->show(on ? Mood::Triumphant : Mood::Surprised);
  if (!on) return;
  leap_->start();
  rays_->shine();
}

}  // namespace quorbel
