#include "profile/form/AccountScreen.h"

#include <algorithm>

#include "core/Game.h"
#include "core/NavigationNotes.h"
#include "core/SoundEnum.h"
#include "core/TextUtils.h"
#include "player/GenderMaskController.h"
#include "player/UserInfo.h"
#include "server/login/ServiceFBNote.h"

namespace quorbel {

namespace {
constexpr double AVATAR = 0.62;   // of its natural size
constexpr double LOWEST = 960;    // a sheet that the form fills
constexpr double LARGEST = 1.28;  // the avatar's stage on a high one

// Parts spring up from nothing, and wide ones from further on: they go past their size by a part of the way,
// which must not take them out of the sheet.
double startScale(const DisplayObject& part) {
  constexpr double SHEET = 570, SPRINGS = 0.37, NOTHING = 0.01;
  return std::clamp(1 - (SHEET / part.ownBounds().width - 1) / SPRINGS, NOTHING, 1.0);
}

}  // namespace

void AccountScreen::build() {
  RegistationScreen::build();
  addListener(ServiceFBNote::NAME, {this, [this](const Notification& note) {
                                      if (note.as<ServiceFBNote>().inited && asset()->stage()) onLogin();
                                    }});
}

void AccountScreen::fill(Column& content) {
  const double spare = std::max(content.height() - LOWEST, 0.0);
  const double size = std::min(1 + spare / 200, LARGEST);
  content.spring();
  scene_ = content.add(make<AvatarScene>(avatar(), size));
  face_->scale(AVATAR * size);
  content.spring();
  form_ = content.add(make<AccountForm>(WIDTH, std::min(spare / 10, 26.0)), 16);
  ask(*form_);
  form_->optIns();
  confirmation_ = confirmation();
  content.spring();
  if (confirmation_) {
    content.add(confirmation_, 20);
    content.spring();
  }
  arrivals_->addEventListener(AnimationPool::COMPLETE, {this, &AccountScreen::onArrived});

  const auto inputs = form_->fields();
  keys_ = make<FormKeys>(page(), inputs, Callback<>{this, [this] { onValidir(); }});
  std::vector<Callback<bool>> covered{{keys_.get(), &FormKeys::active}};
  for (const auto& input : inputs) covered.push_back({input.get(), &TextInput::setInputAreaVisible});
  fields_ = make<NativeFieldVisibilityController>(covered);
}

DisplayPtr AccountScreen::avatar() {
  face_ = make<UserAvatarWithText>();
  face_->text("ÉDITER");
  auto touched = make<BaseButton>();
  touched->name("Avatar");
  touched->addChild(face_);
  touched->addEventListener(BaseButton::CLICK, {this, [this] {
                                                  visitsAvatars_ = true;
                                                  sendNotification(ShowScreenNote("Avatars"));
                                                }});
  return touched;
}

void AccountScreen::show() {
  face_->playerInfo(UserInfo::instance());
  form_->show(draft_ ? *draft_ : UserInfo::instance()->local());
}

void AccountScreen::appear() {
  page()->y(0);  // it may have left with a field in use
  scene_->light();
  show();
  for (const auto& part : form_->parts()) part->visible(false);
  if (confirmation_) confirmation_->visible(false);
  RegistationScreen::appear();
}

void AccountScreen::onAppearCompleteHandler() {
  RegistationScreen::onAppearCompleteHandler();
  asset()->touchable(false);
  arrivals_->clear();
  auto parts = form_->parts();
  if (confirmation_) parts.push_back(confirmation_);
  for (const auto& part : parts) {
    arrivals_->unshift(part);
    arrivals_->unshifStartScale(startScale(*part));
  }
  arrivals_->start();
}

void AccountScreen::onArrived() {
  asset()->touchable(true);
  fields_->active = true;
  fields_->setInputAreaVisible(true);
}

void AccountScreen::hide() {
  arrivals_->clear();
  fields_->active = false;
  fields_->setInputAreaVisible(false);
  LocalPlayerInfo written = UserInfo::instance()->local();
  form_->writeTo(written);
  if (TextUtils::isValidEmail(written.email)) UserInfo::instance()->local().email = written.email;
  if (keepsDraft()) draft_ = written;
  RegistationScreen::hide();
}

bool AccountScreen::validate() {
  if (!form_->check()) {
    Game::fxSound().playFx(SoundEnum::CANNOT_DO_IT);
    return false;
  }
  const auto& player = UserInfo::instance();
  LocalPlayerInfo written = player->local();
  form_->writeTo(written);
  player->name(written.name);
  written.surname = player->surname();
  player->local() = written;
  player->gender(GenderMaskController::getIntByString(written.genderStr));
  player->save();
  visitsAvatars_ = false;
  forget();
  return true;
}

}  // namespace quorbel
