#include "profile/credentials/RegistrationScreen4Step.h"

#include "player/UserInfo.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr double FIELD = 490, STAGE = 1.28, AVATAR = 0.62;
}

void RegistrationScreen4Step::addFields(Column& content) {
  face_ = make<UserAvatarIcon>(false);
  face_->scale(STAGE * AVATAR);
  content.spring();
  scene_ = content.add(make<AvatarScene>(face_, STAGE));
  content.spring();
  const TextEntry::Question email{.caption = "E-MAIL",
                                  .placeholder = "e-mail",
                                  .style = Value::Map{{"restrict", "A-Z a-z 0-9 . @"}},
                                  .icon = "field_mail"},
      password{.caption = "MOT DE PASSE",
               .placeholder = "Password",
               .style = Value::Map{{"displayAsPassword", true}},
               .icon = "field_key"};
  email_ = content.add(make<TextEntry>(email, FIELD, "center"), 16);
  password_ = content.add(make<TextEntry>(password, FIELD, "center"), 12);
  content.spring();
}

void RegistrationScreen4Step::fill(Column& content) {
  addFields(content);
  content.add(words("Mot de passe oublié ?", styles::HINT, FIELD, 60));
  content.spring();
}

void RegistrationScreen4Step::appear() {
  fieldsVisible(false);
  scene_->light();
  face_->playerInfo(UserInfo::instance());
  RegistationScreen::appear();
}

void RegistrationScreen4Step::onAppearCompleteHandler() {
  RegistationScreen::onAppearCompleteHandler();
  fieldsVisible(true);
}

void RegistrationScreen4Step::hide() {
  fieldsVisible(false);
  RegistationScreen::hide();
}

void RegistrationScreen4Step::fieldsVisible(bool v) {
  for (const auto& entry : {email_, password_}) entry->fields()[0]->setInputAreaVisible(v);
}

}  // namespace quorbel
