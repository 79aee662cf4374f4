#include "profile/credentials/RegistrationScreen4Step.h"

#include <algorithm>

#include "player/UserInfo.h"
#include "profile/form/Questions.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr double AIR = 36, HIGHEST = 720;  // around a field, at least; of the stage
constexpr double FORGOTTEN = 60;           // the line's height
}  // namespace

void RegistrationScreen4Step::addFields(Column& content, double below) {
  auto email = questions::email();
  email.placeholder = "e-mail";
  email.style.set("restrict", "A-Z a-z 0-9 . @");
  const TextEntry::Question password{.caption = "MOT DE PASSE",
                                     .placeholder = "Password",
                                     .style = Value::Map{{"displayAsPassword", true}},
                                     .icon = "field_key"};
  email_ = make<TextEntry>(email, WIDTH);
  password_ = make<TextEntry>(password, WIDTH);
  face_ = make<UserAvatarIcon>(false);
  const double taken = email_->height() + password_->height() + 3 * AIR + below;
  scene_ = content.add(make<AvatarScene>(face_, std::min(content.height() - taken, HIGHEST)));
  face_->scale(scene_->faceSize());
  content.spring();
  content.add(email_);
  content.spring();
  content.add(password_);
  content.spring();
  keys_ = make<FormKeys>(page(), std::vector{email_->fields()[0], password_->fields()[0]}, nullptr);
}

void RegistrationScreen4Step::fill(Column& content) {
  addFields(content, FORGOTTEN);
  content.add(words("Mot de passe oublié ?", styles::CAPTION, WIDTH, FORGOTTEN));
}

void RegistrationScreen4Step::appear() {
  page()->y(0);  // it may have left with a field in use
  fieldsVisible(false);
  scene_->light();
  const auto& player = UserInfo::instance();
  scene_->announce(player->hasData() ? player->name() : "");
  face_->playerInfo(player);
  RegistationScreen::appear();
}

void RegistrationScreen4Step::onAppearCompleteHandler() {
  RegistationScreen::onAppearCompleteHandler();
  fieldsVisible(true);
  scene_->present();
}

void RegistrationScreen4Step::hide() {
  fieldsVisible(false);
  RegistationScreen::hide();
}

void RegistrationScreen4Step::fieldsVisible(bool v) {
  keys_->active(v);
  for (const auto& entry : {email_, password_}) entry->fields()[0]->setInputAreaVisible(v);
}

}  // namespace quorbel
