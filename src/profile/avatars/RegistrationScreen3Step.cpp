#include "profile/avatars/RegistrationScreen3Step.h"

#include <algorithm>

#include "core/Constants.h"
#include "core/Game.h"
#include "core/SoundEnum.h"
#include "player/UserInfo.h"
#include "player/avatar/AvatarCreator.h"

namespace quorbel {

namespace {
constexpr double GAP = 12, LIST = 566, EDGE = 12, FOOT = 20, TOP = 6, BETWEEN = 16;
constexpr double LOWEST = 1136, SMALL = 0.38, LARGE = 0.425;  // pages; tiles on the lowest, on higher ones
constexpr double PINCHED = 0.7, BOUNCE = 0.7;                 // a new face at first; seconds

// Coloured as the face that will look out of it.
DisplayPtr socket(int tile, double scale) {
  constexpr double STRENGTH = 0.5;
  auto disc = picture("avatar_background", scale);
  disc->color(AvatarPool::getColor(tile - 1));
  disc->alpha(STRENGTH);
  disc->place((scale * BaseAvatarIcon::BORDER_WIDTH - disc->width()) / 2,
              (scale * BaseAvatarIcon::BORDER_HEIGHT - disc->height()) / 2);
  return disc;
}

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
  scene_->light();
  chosen_->playerInfo(UserInfo::instance());
  chosen_->scale(scene_->faceSize());
  clear();  // called back while it was leaving
  setPlaces();
  RegistationScreen::appear();
}

// A name that was just written has come by now.
void RegistrationScreen3Step::onNext() {
  const auto& player = UserInfo::instance();
  scene_->announce(data_.get(WRITTEN_NAME, player->hasData() ? player->name() : ""));
  RegistationScreen::onNext();
}

void RegistrationScreen3Step::setPlaces() {
  pool_ = make<AvatarPool>(tile_);
  const ListView::Look look{.tiled = true,
                            .gap = GAP,
                            .paddingTop = TOP,
                            .isVirtual = false,
                            .selection = ListView::Selection::Single,
                            .honeycomb = true};
  const double width = LIST - 2 * EDGE, height = place_->height() - EDGE - FOOT;
  list_ = make<ListView>(width, height, look, [this] { return pool_->getItem(); });
  list_->place(EDGE, EDGE - 3);
  list_->expect(int(Constants::AVATARS.size()) + 1, [this](int tile) { return socket(tile, tile_); });
  place_->addChild(list_);
}

void RegistrationScreen3Step::onAppearCompleteHandler() {
  RegistationScreen::onAppearCompleteHandler();
  list_->items(tiles());
  list_->selectedIndex(UserInfo::instance()->avatarIndex() + 1);
  list_->addEventListener(ListView::CHANGE, {this, &RegistrationScreen3Step::choose});
  pool_->startApear(0.06, {this, [this] { list_->expect(0, nullptr); }});
}

void RegistrationScreen3Step::choose() {
  const auto& player = UserInfo::instance();
  const int index = std::max(list_->selectedIndex() - 1, -1);
  if (index == player->avatarIndex()) return;
  player->avatarIndex(index);
  if (data_.get(NEED_SAVE)) player->save();
  present();
}

void RegistrationScreen3Step::present() {
  Game::fxSound().playFx(SoundEnum::POPUP_OPEN);
  chosen_->playerInfo(UserInfo::instance());
  if (bounce_) bounce_->cancel();
  chosen_->scale(PINCHED * scene_->faceSize());
  bounce_ = clock()->tween(chosen_.get(), BOUNCE, "easeOutElastic");
  bounce_->scale(scene_->faceSize());
  scene_->present();
}

void RegistrationScreen3Step::hide() {
  data_ = {};  // holds for one showing
  RegistationScreen::hide();
}

void RegistrationScreen3Step::onHideCompleteHandler() {
  RegistationScreen::onHideCompleteHandler();
  clear();
  for (const char* avatar : Constants::AVATARS) AvatarCreator::instance().disposeAvatarTexture(avatar);
}

void RegistrationScreen3Step::clear() {
  if (!list_) return;
  list_->removeFromParent(true);
  list_ = nullptr;
  pool_->releaseAll();
}

}  // namespace quorbel
