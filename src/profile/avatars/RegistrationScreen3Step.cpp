#include "profile/avatars/RegistrationScreen3Step.h"

#include <algorithm>

#include "core/Constants.h"
#include "core/Game.h"
#include "core/SoundEnum.h"
#include "player/UserInfo.h"
#include "player/avatar/AvatarCreator.h"
#include "ui/lists/CutEdge.h"

namespace quorbel {

namespace {
constexpr double GAP = 12, LIST = 566, EDGE = 12, FOOT = 20, TOP = 6, BETWEEN = 16;
constexpr double LOWEST = 1136, SMALL = 0.38, LARGE = 0.425;  // pages; tiles on the lowest, on higher ones
constexpr double PINCHED = 0.7, BOUNCE = 0.7;                 // a new face at first; seconds

std::vector<std::any> tiles() {
  using Tile = SelectableAvatarIcon::Data;
  std::vector<std::any> all{Tile{UserInfo::instance()->avatarURL(), AvatarPool::getColor(-1)}};
  for (int i = 0; i < int(Constants::AVATARS.size()); ++i)
    all.push_back(Tile{Constants::AVATARS[std::size_t(i)], AvatarPool::getColor(i)});
  return all;
}
}  // namespace

void RegistrationScreen3Step::fill(Column& content) {
  constexpr double ROWS = 6, PACKED = 0.88;  // four faces, three, four...
  tile_ = std::clamp(SMALL * page()->pageHeight() / LOWEST, SMALL, LARGE);
  const double face = tile_ * BaseAvatarIcon::BORDER_HEIGHT,
               all = (ROWS - 1) * (face + GAP) * PACKED + face + GAP + TOP + EDGE + FOOT,
               list = std::min(all, content.height() - AvatarScene::LOWEST - BETWEEN);
  chosen_ = make<UserAvatarIcon>();
  scene_ = content.add(make<AvatarScene>(chosen_, content.height() - list - BETWEEN));
  place_ = make<Column>(LIST, list);
  place_->addChild(panel("rect_purpur2", LIST, list));
  content.add(place_, BETWEEN);
}

void RegistrationScreen3Step::appear() {
  AvatarCreator::instance().drawAhead({Constants::AVATARS.begin(), Constants::AVATARS.end()});
  const auto& player = UserInfo::instance();
  scene_->light();
  scene_->announce(player->hasData() ? player->name() : "");
  chosen_->playerInfo(player);
  chosen_->scale(scene_->faceSize());
  RegistationScreen::appear();
}

void RegistrationScreen3Step::onAppearCompleteHandler() {
  RegistationScreen::onAppearCompleteHandler();
  pool_ = make<AvatarPool>(tile_);
  const ListView::Look look{.tiled = true,
                            .gap = GAP,
                            .paddingTop = TOP,
                            .isVirtual = false,
                            .selection = ListView::Selection::Single,
                            .honeycomb = true};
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
  chosen_->scale(PINCHED * scene_->faceSize());
  bounce_ = make<Tween>(chosen_.get(), BOUNCE, "easeOutElastic");
  bounce_->scale(scene_->faceSize());
  clock()->add(bounce_);
  scene_->present();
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
