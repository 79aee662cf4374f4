#include "profile/signup/FTUELoginPopup.h"

#include "core/Constants.h"
#include "core/Dimension.h"
#include "core/MainScreens.h"
#include "core/NavigationNotes.h"
#include "device/SocialNetwork.h"
#include "player/UserInfo.h"
#include "profile/signup/RegistrationScreen1Step.h"
#include "server/Services.h"
#include "server/login/ServiceFBNote.h"
#include "social/FBButton.h"
#include "social/connect/friendsWith.h"
#include "stage/Stage.h"
#include "ui/Paper.h"
#include "ui/layout/Parts.h"
#include "ui/popups/Showcase.h"

namespace quorbel {

namespace {
constexpr double BUTTON_WIDTH = 486, BUTTON_HEIGHT = 104;
constexpr double SIGN_ABOVE = 148;     // the frame, which hides its foot
constexpr double ALONE = 208;          // high, with one button
constexpr Point NEWCOMER{-0.1, 0.56};  // beside the friends
constexpr double RIM = 14, LIP = 12;   // of the frame, without pattern
}  // namespace

void FTUELoginPopup::prepareComponents() {
  BasePopup::prepareComponents();
  if (!SocialNetwork::inst().isSupported()) size_.y = ALONE;
  frame_ = panel("popup_bg_small", size_.x, size_.y);
}

void FTUELoginPopup::addChildren() {
  BasePopup::addChildren();
  auto column = make<Column>(size_.x, size_.y);
  column->spring();
  if (SocialNetwork::inst().isSupported()) {
    auto network = column->add(make<FBButton>("Connectez-vous\navec Facebook", 32, 1));
    network->addEventListener(BaseButton::CLICK, {this, &FTUELoginPopup::onNetwork});
    network->width(BUTTON_WIDTH);
    network->height(BUTTON_HEIGHT);
    column->add(words("ou", styles::TEXT, BUTTON_WIDTH, 40));
    column->add(button("Continuez", BUTTON_WIDTH, {this, &FTUELoginPopup::onSignUp}, BUTTON_HEIGHT));
  } else {
    column->add(mainButton("Continuez", BUTTON_WIDTH, {this, &FTUELoginPopup::onSignUp}));
  }
  column->spring();
  column->arrange();
  const auto newcomer = picture("blank_avatar", 0.6);
  const auto sign = make<Showcase>(friendsWith(newcomer, NEWCOMER), 200, "rect_blue_medium", 420);
  sign->stand();
  sign->place((size_.x - sign->width()) / 2, -SIGN_ABOVE);
  _item->addChildren(sign, frame_, make<Paper>(size_, RIM, LIP), column);
}

void FTUELoginPopup::layout() {
  _item->pivotX(size_.x / 2);
  _item->pivotY(size_.y / 2);
  _item->place(Dimension::halfStageWidth(), Dimension::halfStageHeight());
}

void FTUELoginPopup::onNetwork() {
  listen(&FTUELoginPopup::onLogin);
  Services::getInstance().loginToFB();
}

void FTUELoginPopup::onLogin(const ServiceFBNote& note) {
  if (!note.inited) return;
  complete();
  hide();
}

// Without a next screen the sign-up leads back here.
void FTUELoginPopup::onSignUp() {
  sendNotification(ShowScreenNote(RegistrationScreen1Step::NAME, {RegistrationScreen1Step::DATA({})}));
  listen(&FTUELoginPopup::onScreen);
  hide();
}

void FTUELoginPopup::onScreen(const ShowScreenNote& note) {
  if (note.screenName != MainScreens::MAP) return;
  if (Services::getInstance().isFBInit() || UserInfo::instance()->hasData()) return complete();
  sendNotification(ShowPopupNote(NAME));
}

void FTUELoginPopup::complete() {
  const auto tell = [this] {
    stopListening(&FTUELoginPopup::onScreen);
    stopListening(&FTUELoginPopup::onLogin);
    asset()->dispatchEvent(ACTION_COMPLETE);
  };
  Stage::current()->clock()->delayCall({this, tell}, 0);
}

}  // namespace quorbel
