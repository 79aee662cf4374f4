#include "social/connect/FBLogoutPopup.h"

#include "core/Constants.h"
#include "server/Services.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {
constexpr double BEFORE_HIDING = 0.5;  // seconds
constexpr double APART = 18;           // text and button
constexpr Point EDGE{29, 31};          // of the frame, before the friends
constexpr double FRIENDS = 0.94;
}  // namespace

void FBLogoutPopup::fill(Column& content) {
  const auto text =
      content.add(words("Vos progrès seront synchronisés\nlors de votre prochaine connexion\nà Facebook.",
                        {styles::BUTTON.font, 30, Constants::COLOR_DARKBLUE}, WIDTH, 104));
  text->leading(-3);
  const auto leave =
      stand(content, mainButton("Déconnexion", 258, {this, &FBLogoutPopup::logout}, 78), APART);
  leave->fontSize(33);
}

void FBLogoutPopup::addChildren() {
  FramedPopup::addChildren();
  he_ = picture(HE, FRIENDS);
  she_ = picture(SHE, FRIENDS);
  for (const auto& waving : {he_, she_}) {
    _item->addChildAt(waving, _item->childIndex(_titleImage.get()));
    popIn_->add(waving);
  }
}

void FBLogoutPopup::layout() {
  FramedPopup::layout();
  const double top = _bg->y() + _bg->height() - EDGE.y - he_->height();
  he_->place(EDGE.x, top);
  she_->place(_bg->width() - EDGE.x - she_->width(), top);
}

void FBLogoutPopup::appear() {
  FramedPopup::appear();
  popIn_->hold();
  popIn_->start();
}

void FBLogoutPopup::logout() {
  Services::getInstance().logout(
      {this, [this] {
         Stage::current()->clock()->delayCall({this, &FBLogoutPopup::hide}, BEFORE_HIDING);
       }});
}

}  // namespace quorbel
