/*
 * Ties the visibility and colour of one button to the server and the tutorial, and turns a tap
 * into one of three popups. Before the tutorial is complete a tap brings a notice. After it, the
 * first tap opens the how-to-play page, whose closing callback leads on to the choice of a duel,
 * and later taps go straight to that choice. build() loads the mark that the page was shown and
 * explain() saves it, so it outlasts this object.
 */
#include "levels/map/DuelMode.h"

#include "core/Config.h"
#include "core/Constants.h"
#include "core/HowToPlayParams.h"
#include "core/MainPopups.h"
#include "core/NavigationNotes.h"
#include "core/SOEnum.h"
#include "core/SORepository.h"
#include "core/TextsEnum.h"
#include "notes/TutorialNotes.h"
#include "social/entry/SelectMultiplayerTypePopup.h"
#include "tutorial/Tutorial.h"
#include "ui/motion/ScaleAnimation.h"
#include "ui/popups/BottomPopup.h"

namespace quorbel {

namespace {
constexpr std::uint32_t GREY = 0x808080;
constexpr int HELP_PAGE = 5;
constexpr double POP = 0.8;
constexpr const char* SHOWN = "shown";
}  // namespace

void DuelMode::build() {
  explained_ = SORepository(SOEnum::MULTIPLAYER_SHOW_HOW_TO_PLAY).load()[SHOWN].truthy();
  button_ = make<CustomButton>("multiplayer_button");
  button_->name("Défis");
  button_->visible(false);
  button_->addEventListener(BaseButton::CLICK, {this, &DuelMode::onClick});
  listen<TutorialCompleteNote>(&DuelMode::onTutorialComplete);
  updateColor();
}

void DuelMode::updateColor() { button_->color(Tutorial::isComplete() ? 0xFFFFFF : GREY); }

void DuelMode::show() {
  // The colour is set before the early return, so a button that is visible already still follows
  // the tutorial.
  updateColor();
  if (button_->visible() || !Config::hasServer()) return;
  button_->visible(true);
  auto pop = make<ScaleAnimation>(button_->scale(), true, 0.1);
  pop->init(button_.get(), POP, Constants::TRANSITION_HEAVY_EASY_OUT_BACK);
  pop->start();
}

void DuelMode::onClick() {
  if (Tutorial::instance().waitToUserAction()) return;
  // A tap on the grey button goes to choose() for the notice and leaves explained_ alone, so the
  // explanation is still to come.
  if (!Tutorial::isComplete() || explained_) return choose(true);
  explain(true);
}

void DuelMode::choose(bool byTouch) {
  if (!Config::hasServer() || Tutorial::instance().waitToUserAction()) return;
  if (Tutorial::isComplete()) return sendNotification(ShowPopupNote(SelectMultiplayerTypePopup::NAME));
  if (byTouch)
    sendNotification(
        ShowPopupNote(BottomPopup::NAME, {BottomPopup::TEXT(TextsEnum::MULTIPLAYER_IS_NOT_AVALIABLE)}));
}

void DuelMode::onTutorialComplete() {
  updateColor();
  // Off the stage nothing is explained here, and the first tap does it later unless explained_ is
  // set already.
  if (button_->stage() && Config::hasServer()) explain(false);
}

void DuelMode::explain(bool thenChoose) {
  Params page{HowToPlayParams::PAGE(HELP_PAGE)};
  // choose() makes its checks again when the page closes, rather than relying on those made at the
  // tap.
  if (thenChoose) page.set(HowToPlayParams::CLOSE_CALLBACK({this, [this] { choose(true); }}));
  sendNotification(ShowPopupNote(MainPopups::HOW_TO_PLAY, page));
  explained_ = true;
  SORepository(SOEnum::MULTIPLAYER_SHOW_HOW_TO_PLAY).save(Value::Map{{SHOWN, 1}});
}

}  // namespace quorbel
