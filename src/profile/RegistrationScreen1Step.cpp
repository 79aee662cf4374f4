#include "profile/RegistrationScreen1Step.h"

#include "core/Constants.h"
#include "core/NavigationNotes.h"
#include "device/Random.h"
#include "notes/ToMap.h"
#include "player/UserInfo.h"
#include "player/avatar/AvatarCreator.h"
#include "player/avatar/AvatarPool.h"
#include "ui/layout/DesignPage.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr double FACE = 150, APART = 22, CHOSEN = 1.14, OTHERS = 0.9;
}

void RegistrationScreen1Step::build() {
  BaseScreen::build();
  param("data", data_);
}

void RegistrationScreen1Step::initializeContent() {
  auto page = make<DesignPage>();
  asset()->addChild(page);
  const auto content = page->column();
  content->spring();
  content->add(words("Bienvenue !", styles::TITLE.white().sized(68), 600, 90));
  content->add(words("Qui êtes-vous aujourd’hui ?", styles::BUTTON.white(), 600, 50));
  AvatarCreator::instance().drawAhead({Constants::AVATARS.begin(), Constants::AVATARS.begin() + FACES});
  for (int i = 0; i < FACES / COLUMNS; ++i) content->add(addFaces(i * COLUMNS), i == 0 ? APART : 0);
  content->spring();
  content->add(button("C’est parti !", 260, {this, &RegistrationScreen1Step::complete}), 10);
  content->spring();
  content->arrange();
  select(Random::below(FACES));
}

std::shared_ptr<Row> RegistrationScreen1Step::addFaces(int first) {
  auto row = make<Row>();
  for (int i = first; i < first + COLUMNS; ++i) {
    auto face = make<BaseButton>();
    face->name("Visage " + std::to_string(i + 1));
    auto icon = make<UserAvatarIcon>();
    icon->place(UserAvatarIcon::BORDER_WIDTH / 2, UserAvatarIcon::BORDER_HEIGHT / 2);
    icon->setAvatarStr(Constants::AVATARS[std::size_t(i)]);
    face->addChild(icon);
    face->scale(FACE / UserAvatarIcon::BORDER_WIDTH);
    face->addEventListener(BaseButton::CLICK, {this, [this, i] { select(i); }});
    row->add(face, APART);
    faces_.push_back(icon);
  }
  return row;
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
  const auto nextData = data_.get<Params>("nextScreenData");
  if (next == "MapScreen") return ToMap::enter(nextData, false);
  sendNotification(ShowScreenNote(next, nextData, true, false));
}

}  // namespace quorbel
