#include "server/login/ProgressLossPopup.h"

#include "server/login/ProgressSummary.h"
#include "server/login/UserInfoButton.h"

namespace quorbel {

namespace {
constexpr double BUTTON_WIDTH = 400, APART = 20;
}

void ProgressLossPopup::fill(Column& content) {
  content.spring();
  text_ = say(content);
  content.spring();
  stand(content, mainButton("Revenir au choix", BUTTON_WIDTH, {this, &ProgressLossPopup::hide}));
  const auto agree = [this] {
    hide();
    _data.get(AGREED)();
  };
  content.add(button("Effacer quand même", BUTTON_WIDTH, {this, agree}), APART);
}

void ProgressLossPopup::data(Params value) {
  FramedPopup::data(std::move(value));
  const Value lost = _data.get(LOST);
  text_->text("Vous allez perdre " + ProgressSummary::of(lost).inWords() + " ! Ce que vous avez gagné " +
              UserInfoButton::placeOf(lost) + " sera effacé pour toujours.");
  arrange();
}

}  // namespace quorbel
