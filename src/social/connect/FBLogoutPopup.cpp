#include "social/connect/FBLogoutPopup.h"

#include "server/Services.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {
constexpr double BEFORE_HIDING = 0.5;  // seconds
}

void FBLogoutPopup::fill(Column& content) {
  content.add(words("Vos progrès seront synchronisés\nlors de votre prochaine connexion\nà Facebook.",
                    CommonFBPopup::BLUE.sized(26), WIDTH - 40, 110));
  content.spring();
  auto out = content.add(button("Déconnexion", 245, {this, &FBLogoutPopup::logout}, 68));
  out->labelSetup(Value::Map{{"color", int(CommonFBPopup::BLUE.color)}});
}

void FBLogoutPopup::logout() {
  Services::getInstance().logout(
      {this, [this] {
         Stage::current()->clock()->delayCall({this, &FBLogoutPopup::hide}, BEFORE_HIDING);
       }});
}

}  // namespace quorbel
