/*
 * Fits an avatar's stage and a form into one page, and carries the answers between the form and
 * the player's record. fill() makes the parts; appear() fills them from the draft or the stored
 * profile and hides them until the page has come, when arrivals_ pops them in. Touch and the
 * native fields come on after that, in onArrived(). hide() turns the fields off and may keep a
 * draft, while validate() stores the whole form.
 */
#include "profile/form/AccountScreen.h"

#include <algorithm>

#include "core/Constants.h"
#include "core/Game.h"
#include "core/NavigationNotes.h"
#include "core/SoundEnum.h"
#include "core/TextUtils.h"
#include "player/GenderMaskController.h"
#include "player/UserInfo.h"
#include "profile/avatars/RegistrationScreen3Step.h"
#include "server/login/ServiceFBNote.h"

namespace quorbel {

namespace {
constexpr double HIGHEST = 470;  // of the avatar's stage
constexpr double GAP = 18, BELOW = 44, ABOVE_OPT_INS = 17;
constexpr double BLINKS = 3.7;  // seconds

// Parts spring up from nothing, and wide ones from further on: they go past their size by a part of the way,
// which must not take them out of the sheet.
double startScale(const DisplayObject& part) {
  constexpr double SHEET = 570, SPRINGS = 0.18, NOTHING = 0.01;
  // A part 570 wide starts at full size. One of 520 starts at about 0.47: going past its size by
  // 0.18 of the remaining 0.53 takes it to 570 again. From about 483 down a part can start from
  // nothing.
  return std::clamp(1 - (SHEET / part.ownBounds().width - 1) / SPRINGS, NOTHING, 1.0);
}

}  // namespace

void AccountScreen::build() {
  RegistationScreen::build();
  listen([this](const ServiceFBNote& note) {
    // Without the check for the stage, a screen that isn't shown would react to the login too.
    if (note.inited && asset()->stage()) onLogin();
  });
}

void AccountScreen::initializeContent() {
  RegistationScreen::initializeContent();
  layGround("sheet_foot", placeOf(form_->firstOptIn()).y - ABOVE_OPT_INS);
  if (confirmation_) layFloor(confirmation_);
}

void AccountScreen::fill(Column& content) {
  // A page 10% higher than the lowest gets 5 units of air between the rows; from 32% on it stays
  // at 16.
  const double tall = page()->pageHeight() / DesignPage::LOWEST - 1;
  form_ = make<AccountForm>(WIDTH, std::min(50 * tall, 16.0));
  ask(*form_);
  form_->optIns();
  // The stage gets what the form leaves over, so the form's height must be settled before it joins
  // the column.
  form_->arrange();
  form_->addEventListener(FormEntry::WRITING, {this, &AccountScreen::watch});
  form_->addEventListener(FormEntry::ANSWERED, {this, &AccountScreen::cheer});
  confirmation_ = confirmation();
  const double taken = form_->height() + GAP + BELOW + (confirmation_ ? confirmation_->height() + GAP : 0);
  // If 520 units are left, the stage takes 470 and the springs share the other 50.
  const double stage = std::clamp(content.height() - taken, AvatarScene::LOWEST, HIGHEST);
  auto face = avatar();
  scene_ = content.add(make<AvatarScene>(face, stage));
  face_->scale(scene_->faceSize());
  content.spring();
  content.add(form_, GAP);
  content.spring();
  if (confirmation_) content.add(confirmation_, GAP);
  content.spring();
  arrivals_->transitions = Constants::TRANSITION_LIGHT_EASE_OUT_ELASTIC;
  arrivals_->addEventListener(AnimationPool::COMPLETE, {this, &AccountScreen::onArrived});

  const auto inputs = form_->fields();
  keys_ = make<FormKeys>(page(), inputs, Callback<>{this, [this] { onValidir(); }});
  // The keys join the native fields in one list, so that both are switched on and off together.
  std::vector<Callback<bool>> covered{{keys_.get(), &FormKeys::active}};
  for (const auto& input : inputs) covered.push_back({input.get(), &TextInput::setInputAreaVisible});
  fields_ = make<NativeFieldVisibilityController>(covered);
}

DisplayPtr AccountScreen::avatar() {
  face_ = make<UserAvatarWithText>();
  face_->text("ÉDITER");
  mood_ = make<PassingMood>(face_);
  mood_->blinkEvery(BLINKS);
  auto touched = make<BaseButton>();
  touched->name("Avatar");
  touched->addChild(face_);
  const auto visitAvatars = [this] {
    // Set before the note goes out, because hide() asks keepsDraft() whether to keep the answers.
    visitsAvatars_ = true;
    sendNotification(ShowScreenNote(RegistrationScreen3Step::NAME,
                                    {DATA({RegistrationScreen3Step::WRITTEN_NAME(form_->name())})}));
  };
  touched->addEventListener(BaseButton::CLICK, {this, visitAvatars});
  return touched;
}

void AccountScreen::show() {
  const auto& player = UserInfo::instance();
  // account_ takes the new id while the old one is compared, so a draft written under another
  // account is dropped before the form is filled.
  if (std::exchange(account_, player->facebook_id()) != player->facebook_id()) forget();
  face_->playerInfo(player);
  form_->show(draft_ ? *draft_ : player->local());
  scene_->announce(form_->name());
}

std::vector<DisplayPtr> AccountScreen::parts() const {
  auto all = form_->parts();
  if (confirmation_) all.push_back(confirmation_);
  return all;
}

void AccountScreen::appear() {
  page()->y(0);  // it may have left with a field in use
  scene_->light();
  show();
  std::vector<Rectangle> places;
  for (const auto& part : parts()) {
    places.push_back(placeOf(part));
    part->visible(false);
  }
  holdPlaces(places);
  RegistationScreen::appear();
}

void AccountScreen::onAppearCompleteHandler() {
  RegistationScreen::onAppearCompleteHandler();
  asset()->touchable(false);
  arrivals_->clear();
  for (const auto& part : parts()) {
    arrivals_->unshift(part);
    // Each part and its start scale go in at the same end, so that the two orders match.
    arrivals_->unshifStartScale(startScale(*part));
  }
  arrivals_->start();
  cheer();
}

void AccountScreen::onArrived() {
  asset()->touchable(true);
  fields_->active = true;
  fields_->setInputAreaVisible(true);
}

void AccountScreen::watch() {
  mood_->show(Mood::Impressed);
  scene_->announce(form_->name());
}

void AccountScreen::cheer() {
  mood_->show(Mood::Triumphant);
  scene_->present();
}

void AccountScreen::hide() {
  arrivals_->clear();
  fields_->active = false;
  fields_->setInputAreaVisible(false);
  mood_->settle();  // the field in use has just told its answer
  // Starts from a copy of the stored record, so what the form doesn't ask for keeps its value.
  LocalPlayerInfo written = UserInfo::instance()->local();
  form_->writeTo(written);
  // A valid address is taken over even if the form wasn't confirmed; the other answers wait for
  // validate().
  if (TextUtils::isValidEmail(written.email)) UserInfo::instance()->local().email = written.email;
  if (keepsDraft()) draft_ = written;
  RegistationScreen::hide();
}

bool AccountScreen::validate() {
  if (!form_->check()) {
    mood_->show(Mood::Worried);
    Game::fxSound().playFx(SoundEnum::CANNOT_DO_IT);
    return false;
  }
  const auto& player = UserInfo::instance();
  LocalPlayerInfo written = player->local();
  form_->writeTo(written);
  player->name(written.name);
  // The whole record is replaced below, so the surname is read again after name(); otherwise the
  // older one in the copy would win.
  written.surname = player->surname();
  player->local() = written;
  player->gender(GenderMaskController::getIntByString(written.genderStr));
  player->save();
  // With this flag down, the default keepsDraft() lets the next hide() keep no draft of answers
  // that are already stored.
  visitsAvatars_ = false;
  forget();
  return true;
}

}  // namespace quorbel
