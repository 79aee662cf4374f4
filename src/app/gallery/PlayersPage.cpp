/*
 * Shows a list of a hundred made-up players with their avatars. player() derives a face and a name
 * from a number, and showPlayers() collects both the players and their avatar strings. The strings
 * go to AvatarCreator before the list is created; the list then gets the players, and PlayerRow
 * passes each one to its icon and name field.
 */
#include "app/gallery/GalleryPage.h"
#include "core/Constants.h"
#include "player/avatar/AvatarCreator.h"
#include "player/avatar/AvatarModel.h"
#include "player/avatar/UserAvatarIcon.h"
#include "stage/TextField.h"
#include "ui/lists/renderers/BaseComponentListItemRenderer.h"

namespace quorbel {

namespace {

constexpr int PLAYERS = 100;
constexpr double WIDTH = 552, ROW = 110;

class PlayerRow : public BaseComponentListItemRenderer {
 public:
  void data(std::any value) override {
    _data = std::move(value);
    // The value must hold a PlayerPtr, which is what showPlayers() stores. Casting to a reference
    // avoids copying the pointer.
    const auto& player = std::any_cast<const PlayerPtr&>(_data);
    icon_->playerInfo(player);
    name_->text(player->name());
  }
  // Fixed bounds make the row measure 552 by 110 whatever its icon and name cover.
  Rectangle ownBounds() const override { return {0, 0, WIDTH, ROW}; }

 protected:
  void prepareComponents() override {
    icon_ = make<UserAvatarIcon>(false);
    name_ = make<TextField>(WIDTH - ROW - 40, ROW, "", "DINAlternate-Bold", 34, Constants::COLOR_DARKBLUE);
    name_->hAlign(Align::Left);
  }
  void addChildren() override {
    addChild(icon_);
    addChild(name_);
  }
  void layout() override {
    // The border comes out 0.94 * 110 = 103.4 high, a little less than the row. The name starts at
    // 140 and is 402 wide, so it ends 10 before the right edge.
    icon_->scale(0.94 * ROW / UserAvatarIcon::BORDER_HEIGHT);
    icon_->place(ROW / 2 + 10, ROW / 2);
    name_->place(ROW + 30, 0);
  }

 private:
  std::shared_ptr<UserAvatarIcon> icon_;
  TextFieldPtr name_;
};

// No two look the same.
PlayerPtr player(int number) {
  AvatarModel face;
  // The remainder wraps the number, so there can be more players than ready-made avatars.
  face.initFromString(Constants::AVATARS[std::size_t(number) % Constants::AVATARS.size()]);
  // Hair runs through 1 to 7 from player to player, while the eyes move on by one after every 20:
  // player 45 gets hair 4 and eyes shifted by 2.
  face.hairColor_id = std::uint32_t(number % 7 + 1);
  face.eyesType_id += std::uint32_t(number / 20);
  auto made = make<PlayerInfo>(AvatarBorderEnum::FRIEND);
  made->avatarStr(face.avatarString());
  made->name("Joueur " + std::to_string(number + 1));
  return made;
}

}  // namespace

void showPlayers(GalleryPage& page) {
  std::vector<std::any> players;
  std::vector<std::string> faces;
  for (int i = 0; i < PLAYERS; ++i) {
    const auto someone = player(i);
    players.push_back(someone);
    faces.push_back(someone->avatarStr());
  }
  AvatarCreator::instance().drawAhead(faces);
  auto list = make<ListView>(WIDTH, 860, ListView::Look{}, [] { return make<PlayerRow>(); });
  list->items(players);
  page.row({{list, ""}});
}

}  // namespace quorbel
