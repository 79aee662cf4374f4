#include "levels/MapQuestionIcon.h"

#include "core/Constants.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {

// By the colours that an answer of so many points earns.
std::uint32_t discColor(int points) {
  if (points >= Constants::POINTS_FOR_CASH) return 0xF0A818;
  if (points >= Constants::POINTS_FOR_CARRE) return 0x8A8F99;
  return points > 0 ? 0xD8343F : Constants::CHAMPION_GROUND_COLOR;
}

}  // namespace

void MapQuestionIcon::build() {
  BaseButton::build();
  disc_ = picture("avatar_background");
  card_ = picture("card");
  border_ = picture("border_question_icon");
  label_ = make<TextField>(border_->width(), border_->height(), "", "DINAlternate-Bold", 120, 0xFFFFFF);
  for (DisplayObject* part : std::initializer_list<DisplayObject*>{disc_.get(), card_.get()})
    part->place((border_->width() - part->width()) / 2, (border_->height() - part->height()) / 2);
  for (const DisplayPtr& part : std::initializer_list<DisplayPtr>{disc_, card_, border_, label_})
    addChild(part);
  show();
}

void MapQuestionIcon::setPoints(int value, double delay, bool withAnimation) {
  points_ = value;
  if (change_) change_->cancel();
  if (!withAnimation || !Stage::current()) return show();
  const Callback<> change{this, [this] {
                            show();
                            startJellyAnimation();
                          }};
  change_ = Stage::current()->clock()->delayCall(change, delay);
}

void MapQuestionIcon::show() {
  disc_->color(discColor(points_));
  card_->visible(points_ == 0);
  label_->text(points_ > 0 ? std::to_string(points_) : "");
}

}  // namespace quorbel
