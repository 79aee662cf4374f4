#include "credits/MoreQuestionsSwitchPopup.h"

#include "core/Constants.h"
#include "core/NavigationNotes.h"
#include "core/PlayerSettings.h"
#include "credits/MoreQuestionsButtonsPopup.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {
constexpr double BEFORE_NEXT = 0.25;
constexpr const char* REMINDER = Constants::SETTINGS_FULL_QUESTIONS_NOTIFICATION;
}  // namespace

void MoreQuestionsSwitchPopup::fill(Column& content) {
  MoreQuestionsPopup::fill(content);
  content.spring();
  switch_ = content.add(make<Switch>());
  switch_->name("Notification");
  const auto words = content.add(
      paragraph("Recevez une notification quand\nune question est disponible.", styles::CAPTION, WIDTH), 10);
  for (const DisplayPtr& part : std::initializer_list<DisplayPtr>{switch_, words}) {  // either flips it
    const auto onTouch = [this, part = part.get()](const Touch& touch) {
      const bool isOn = part->ownBounds().contains(touch.in(*part));
      if (touch.phase == TouchPhase::Ended && isOn) flip();
    };
    part->addTouchListener({this, onTouch});
  }
  content.spring();
  stand(content, mainButton("OK", 360, {this, &MoreQuestionsSwitchPopup::onOk}, 112));
}

void MoreQuestionsSwitchPopup::appear() {
  MoreQuestionsPopup::appear();
  switch_->isActive(PlayerSettings::inst().get(REMINDER));
}

void MoreQuestionsSwitchPopup::flip() {
  switch_->isActive(!switch_->isActive());
  PlayerSettings::inst().set(REMINDER, switch_->isActive());
}

void MoreQuestionsSwitchPopup::onOk() {
  hide();
  const Params next = data().get(NEXT_DATA);
  Stage::current()->clock()->delayCall(
      {this, [this, next] { sendNotification(ShowPopupNote(MoreQuestionsButtonsPopup::NAME, next)); }},
      BEFORE_NEXT);
}

}  // namespace quorbel
