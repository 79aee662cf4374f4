#include "social/connect/FBLogoutPopup.h"

#include "server/Services.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {
constexpr double BEFORE_HIDING = 0.5;         // seconds
constexpr double APART = 26;                  // text and button
constexpr double FRIENDS = 1.1, HIDDEN = 20;  // they look over the title; so much of them is behind it
}  // namespace

void FBLogoutPopup::fill(Column& content) {
  const auto text =
      content.add(words("Vos progrès seront synchronisés\nlors de votre prochaine connexion\nà Facebook.",
                        CommonFBPopup::BLUE, WIDTH, 96));
  text->leading(-3);
  const auto leave =
      stand(content, mainButton("Déconnexion", 300, {this, &FBLogoutPopup::logout}, 78), APART);
  leave->fontSize(30);
}

void FBLogoutPopup::addChildren() {
  FramedPopup::addChildren();
  friends_ = picture("icon_fb_large", FRIENDS);
  _item->addChildAt(friends_, 0);
}

void FBLogoutPopup::layout() {
  FramedPopup::layout();
  centreOnFrame(*friends_);
  friends_->y(_bg->y() + HIDDEN - friends_->height());
}

void FBLogoutPopup::logout() {
  Services::getInstance().logout(
      {this, [this] {
         Stage::current()->clock()->delayCall({this, &FBLogoutPopup::hide}, BEFORE_HIDING);
       }});
}

}  // namespace quorbel
