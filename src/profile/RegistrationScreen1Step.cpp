#include "profile/RegistrationScreen1Step.h"

#include "core/Constants.h"
#include "core/Game.h"
#include "core/NavigationNotes.h"
#include "core/SoundEnum.h"
#include "device/Random.h"
#include "player/UserInfo.h"
#include "player/avatar/AvatarCreator.h"
#include "player/avatar/AvatarPool.h"

namespace quorbel {

namespace {
constexpr double FACE = 150, STEP = 172, CHOSEN = 1.14, OTHERS = 0.9;
}

void RegistrationScreen1Step::build() {
  BaseScreen::build();
  param("data", data_);
}

void RegistrationScreen1Step::initializeContent() {
  page_ = make<DesignPage>();
  asset()->addChild(page_);
  const double spare = page_->pageHeight() - DesignPage::LOWEST;
  auto title = make<TextField>(600, 90, "Bienvenue !", "Candice", 68, 0xFFFFFF);
  auto text = make<TextField>(600, 50, "Qui êtes-vous aujourd’hui ?", "DINAlternate-Bold", 32, 0xFFFFFF);
  for (const auto& field : {title, text}) field->shadow({0x123A66, 0.7, 4, 1, 0, 2});
  page_->centre(*title, 10 + spare * 0.3);
  page_->centre(*text, title->y() + 86);
  page_->addChild(title);
  page_->addChild(text);
  AvatarCreator::instance().drawAhead({Constants::AVATARS.begin(), Constants::AVATARS.begin() + FACES});
  for (int i = 0; i < FACES; ++i) addFace(i, text->y() + 60);
  select(Random::below(FACES));

  auto next = make<Button>();
  next->labelSetup(Value::Map{{"width", 260}, {"height", 90}, {"autoSize", "none"}});
  next->text("C’est parti !");
  next->addEventListener(BaseButton::CLICK, {this, &RegistrationScreen1Step::complete});
  page_->centre(*next, page_->pageHeight() - 104 - spare * 0.3);
  page_->addChild(next);
}

void RegistrationScreen1Step::addFace(int index, double top) {
  auto face = make<BaseButton>();
  face->name("Visage " + std::to_string(index + 1));
  auto icon = make<UserAvatarIcon>();
  icon->place(UserAvatarIcon::BORDER_WIDTH / 2, UserAvatarIcon::BORDER_HEIGHT / 2);
  icon->setAvatarStr(Constants::AVATARS[std::size_t(index)]);
  face->addChild(icon);
  face->scale(FACE / UserAvatarIcon::BORDER_WIDTH);
  face->place(DesignPage::WIDTH / 2 + (index % COLUMNS - 1) * STEP - FACE / 2, top + index / COLUMNS * STEP);
  face->addEventListener(BaseButton::CLICK, {this, [this, index] { select(index); }});
  page_->addChild(face);
  faces_.push_back(icon);
}

void RegistrationScreen1Step::select(int index) {
  chosen_ = index;
  for (int i = 0; i < FACES; ++i) {
    UserAvatarIcon& face = *faces_[std::size_t(i)];
    face.type(i == index ? AvatarBorderEnum::SELF : AvatarBorderEnum::FRIEND);
    face.color(AvatarPool::getColor(i));
    face.scale(i == index ? CHOSEN : OTHERS);
  }
}

void RegistrationScreen1Step::complete() {
  const auto& player = UserInfo::instance();
  player->avatarIndex(chosen_);
  if (player->name().empty()) player->name("Joueur " + std::to_string(1000 + Random::below(9000)));
  player->save();
  const auto next = data_.get<std::string>("nextScreen");
  if (next.empty()) return sendNotification(ShowPreviousScreenNote());
  sendNotification(ShowScreenNote(next, data_.get<Params>("nextScreenData"), true, false));
  if (next != "MapScreen") return;
  Game::loopSound().stopAll();
  Game::loopSound().playLoop(SoundEnum::GALLERY_SUPERCHAMP, Constants::SOUND_VOLUME, 80, true);
}

}  // namespace quorbel
