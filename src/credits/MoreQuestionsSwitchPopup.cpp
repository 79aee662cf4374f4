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

void MoreQuestionsSwitchPopup::prepareComponents() {
  MoreQuestionsPopup::prepareComponents();
  switch_ = make<Switch>();
  switch_->name("Notification");
  switch_->addTouchListener({this, &MoreQuestionsSwitchPopup::onSwitch});
  text_ =
      make<TextField>(_border->width(), 100, "Recevez une notification quand\nune question est disponible.",
                      "DINPro-Regular", 26, Constants::COLOR_LILAC);
  ok_ = make<Button>();
  ok_->labelSetup(
      Value::Map{{"fontName", "DINAlternate-Bold"}, {"width", 210}, {"height", 90}, {"autoSize", "none"}});
  ok_->text("OK");
  ok_->addEventListener(BaseButton::CLICK, {this, &MoreQuestionsSwitchPopup::onOk});
}

void MoreQuestionsSwitchPopup::addChildren() {
  MoreQuestionsPopup::addChildren();
  for (const DisplayPtr& part : std::initializer_list<DisplayPtr>{switch_, text_, ok_}) _item->addChild(part);
}

void MoreQuestionsSwitchPopup::layout() {
  MoreQuestionsPopup::layout();
  centreOnFrame(*switch_);
  switch_->y(roomTop() + 16);
  centreOnFrame(*text_);
  text_->y(switch_->y() + switch_->height() + 4);
  centreOnFrame(*ok_);
  ok_->y(roomBottom() - 1.4 * ok_->height());
}

void MoreQuestionsSwitchPopup::appear() {
  MoreQuestionsPopup::appear();
  switch_->isActive(PlayerSettings::instance().get(REMINDER));
}

void MoreQuestionsSwitchPopup::onSwitch(const Touch& touch) {
  if (touch.phase != TouchPhase::Ended) return;
  switch_->isActive(!switch_->isActive());
  PlayerSettings::instance().set(REMINDER, switch_->isActive());
}

void MoreQuestionsSwitchPopup::onOk() {
  hide();
  const Params next = data().get<Params>("nextData");
  Stage::current()->clock()->delayCall(
      {this, [this, next] { sendNotification(ShowPopupNote(MoreQuestionsButtonsPopup::NAME, next)); }},
      BEFORE_NEXT);
}

}  // namespace quorbel
