#include "profile/avatars/RegistrationScreen3Step.h"

#include <algorithm>
#include <cmath>

#include "core/Constants.h"
#include "core/Game.h"
#include "core/SoundEnum.h"
#include "player/UserInfo.h"
#include "player/avatar/AvatarCreator.h"
#include "ui/lists/CutEdge.h"

namespace quorbel {

namespace {
constexpr double TILE = 0.42, GAP = 12, LIST = 566, EDGE = 12, FOOT = 16, CHOSEN = 0.72, SMALL = 0.5,
                 BOUNCE = 0.7;  // sizes, points, seconds
constexpr double SCENE = 1.2, ABOVE = 460, COLUMNS = 4;

std::vector<std::any> tiles() {
  using Tile = SelectableAvatarIcon::Data;
  std::vector<std::any> all{Tile{UserInfo::instance()->avatarURL(), AvatarPool::getColor(-1)}};
  for (int i = 0; i < int(Constants::AVATARS.size()); ++i)
    all.push_back(Tile{Constants::AVATARS[std::size_t(i)], AvatarPool::getColor(i)});
  return all;
}
}  // namespace

void RegistrationScreen3Step::fill(Column& content) {
  chosen_ = make<UserAvatarIcon>();
  const double rows = std::ceil((Constants::AVATARS.size() + 1) / COLUMNS),
               all = rows * (TILE * BaseAvatarIcon::BORDER_HEIGHT + GAP) + EDGE + FOOT;
  content.spring();
  scene_ = content.add(make<AvatarScene>(chosen_, SCENE));
  content.spring();
  place_ = make<Column>(LIST, std::min(page()->pageHeight() - ABOVE, all));
  place_->addChild(panel("rect_purpur2", LIST, place_->height()));
  content.add(place_, 16);
  content.spring();
}

void RegistrationScreen3Step::appear() {
  AvatarCreator::instance().drawAhead({Constants::AVATARS.begin(), Constants::AVATARS.end()});
  scene_->light();
  chosen_->playerInfo(UserInfo::instance());
  chosen_->scale(CHOSEN);
  RegistationScreen::appear();
}

void RegistrationScreen3Step::onAppearCompleteHandler() {
  RegistationScreen::onAppearCompleteHandler();
  pool_ = make<AvatarPool>(TILE);
  const ListView::Look look{.tiled = true,
                            .gap = GAP,
                            .paddingTop = 6,
                            .isVirtual = false,
                            .selection = ListView::Selection::Single};
  const double width = LIST - 2 * EDGE, height = place_->height() - EDGE - FOOT;
  list_ = make<ListView>(width, height, look, [this] { return pool_->getItem(); });
  list_->items(tiles());
  list_->selectedIndex(UserInfo::instance()->avatarIndex() + 1);
  list_->addEventListener("change", {this, &RegistrationScreen3Step::choose});
  list_->place(EDGE, EDGE - 3);
  CutEdge::soften(*list_, width, height, CutEdge::BOX);
  place_->addChild(list_);
  pool_->startApear();
}

void RegistrationScreen3Step::choose() {
  const auto& player = UserInfo::instance();
  const int index = std::max(list_->selectedIndex() - 1, -1);
  if (index == player->avatarIndex()) return;
  player->avatarIndex(index);
  if (data_.get<bool>("needSave")) player->save();
  present();
}

void RegistrationScreen3Step::present() {
  Game::fxSound().playFx(SoundEnum::POPUP_OPEN);
  chosen_->playerInfo(UserInfo::instance());
  if (bounce_) bounce_->cancel();
  chosen_->scale(SMALL);
  bounce_ = make<Tween>(chosen_.get(), BOUNCE, "easeOutElastic");
  bounce_->scale(CHOSEN);
  clock()->add(bounce_);
}

void RegistrationScreen3Step::hide() {
  data_ = {};  // holds for one showing
  RegistationScreen::hide();
}

void RegistrationScreen3Step::onHideCompleteHandler() {
  RegistationScreen::onHideCompleteHandler();
  if (!list_) return;
  list_->removeFromParent(true);
  list_ = nullptr;
  pool_->releaseAll();
  for (const char* avatar : Constants::AVATARS) AvatarCreator::instance().disposeAvatarTexture(avatar);
}

}  // namespace quorbel
