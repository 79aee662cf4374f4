#include "profile/settings/Onlooker.h"

#include <algorithm>

#include "player/UserInfo.h"
#include "player/avatar/skin.h"
#include "profile/settings/PageHead.h"

namespace quorbel {

namespace {
constexpr double CROWN = 128, SEEN = 180;    // of a face: above its middle; from there down to the mouth
constexpr double TALLER = 14;                // than the box
constexpr double HAND = 128, OVERLAPS = 15;  // from its middle; what lies on the rail
constexpr double WIDEST = 0.8;               // from hand to hand, of the box
constexpr double ABOVE = 320;                // of the box, which goes on behind the page's head
constexpr double DRAPE = 240;                // at least
constexpr double RAIL = 0.56;                // of its size
constexpr double VELVET = PageHead::VELVET;
}  // namespace

void Onlooker::build() {
  touchable(false);
  inside_->addChild(rays_);
  for (auto& drape : drapes_) {
    drape = panel("news_drape");
    inside_->addChild(drape);
  }
  rail_ = make<LightRail>(width_ - 2 * VELVET, RAIL);
  opening_->addChildren(inside_, face_);
  addChildren(opening_, rail_);
  face_->leaveDisc();
  mood_ = make<PassingMood>(face_);
  for (auto& hand : hands_) addChild(hand = picture("panel_hand"));
  leap_ = make<PopIn>();
  leap_->addHero(face_);
  height(height_);
}

void Onlooker::height(double v) {
  height_ = v;
  const double edge = v - rail_->height(), middle = width_ / 2;
  const double scale = std::min((edge + TALLER) / SEEN, WIDEST * middle / HAND), crown = edge - SEEN * scale;
  opening_->clipRect(Rectangle{0, -ABOVE, width_, ABOVE + edge});
  inside_->clipRect(Rectangle{VELVET, -ABOVE, width_ - 2 * VELVET, ABOVE + edge});
  face_->scale(scale);
  face_->place(middle, crown + CROWN * scale);
  rays_->scale(std::max(2 * face_->y() / RAYS, 1.0));  // up to the curtain
  rays_->place(middle, face_->y());
  rail_->place(VELVET, edge);
  for (const int side : {-1, 1}) {
    auto& drape = *drapes_[side > 0];
    drape.height(ABOVE + std::max(edge, DRAPE));
    drape.scaleX(-side);
    drape.place(middle + side * (middle - VELVET), -ABOVE);
    auto& hand = *hands_[side > 0];
    hand.scaleX(-side * scale);
    hand.scaleY(scale);
    hand.place(middle + side * HAND * scale, edge + OVERLAPS * scale - hand.height());
  }
}

void Onlooker::refresh() {
  mood_->settle();
  face_->playerInfo(UserInfo::instance());
  for (const auto& hand : hands_) hand->color(skinOf(UserInfo::instance()->avatarStr()));
}

void Onlooker::switched(bool on) {
  mood_->show(on ? Mood::Triumphant : Mood::Surprised);
  if (!on) return;
  leap_->start();
  rays_->shine();
}

}  // namespace quorbel
