#include "social/connect/FBLogoutPopup.h"

#include "server/Services.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {
constexpr double BEFORE_HIDING = 0.5;  // seconds
constexpr double APART = 26;           // text and button
}  // namespace

void FBLogoutPopup::fill(Column& content) {
  const auto text =
      content.add(words("Vos progrès seront synchronisés\nlors de votre prochaine connexion\nà Facebook.",
                        {styles::BUTTON.font, 28, Constants::COLOR_DARKBLUE}, WIDTH, 96));
  text->leading(-3);
  const auto leave =
      stand(content, mainButton("Déconnexion", 300, {this, &FBLogoutPopup::logout}, 78), APART);
  leave->fontSize(30);
}

void FBLogoutPopup::logout() {
  Services::getInstance().logout(
      {this, [this] {
         Stage::current()->clock()->delayCall({this, &FBLogoutPopup::hide}, BEFORE_HIDING);
       }});
}

}  // namespace quorbel
