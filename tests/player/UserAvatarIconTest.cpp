/*
 * Looks into the layers of a player's icon to check its border, disc and face as the player, the
 * lock, the avatar and the mood change, and lets the tiles of an AvatarPool appear one after the
 * other. Faces may arrive frames after they were asked for, so the tests compare the texture
 * before and after the wait.
 */
#include "player/avatar/AvatarCreator.h"
#include "player/avatar/AvatarPool.h"
#include "player/avatar/UserAvatarIcon.h"
#include "ui/UiTest.h"

namespace quorbel {
namespace {

class UserAvatarIconTest : public UiTest {
 protected:
  // These are places in the icon's list of children. If a layer is added or moved they have to
  // follow, or part() returns another image or null.
  enum Part { Disc = 1, Face = 3, Border = 4 };  // from below
  std::shared_ptr<Image> part(Part part) { return std::dynamic_pointer_cast<Image>(icon_->childAt(part)); }
  void expectLook(const char* border, std::uint32_t disc) {
    EXPECT_EQ(part(Border)->texture(), textureNamed(border));
    EXPECT_EQ(part(Disc)->color(), disc);
  }
  std::shared_ptr<UserAvatarIcon> icon_ = make<UserAvatarIcon>();
};

TEST_F(UserAvatarIconTest, TellsWhoseItIsAndFindsItsLookAgainWhenUnlocked) {
  auto player = make<PlayerInfo>(AvatarBorderEnum::SELF);
  player->avatarIndex(4);
  icon_->playerInfo(player);
  expectLook("border_self", 0x63725A);
  icon_->isLocked(true);
  expectLook("border_question_icon", 0x919598);
  // Given while the icon is locked, the new player must not show yet, but must be remembered for
  // the moment of unlocking.
  icon_->playerInfo(make<PlayerInfo>(AvatarBorderEnum::BEATEN_CHAMPION));
  expectLook("border_question_icon", 0x919598);
  icon_->isLocked(false);
  expectLook("border_beaten_champion", 0xFAAF42);
}

TEST_F(UserAvatarIconTest, AFaceThatIsNoLongerWantedStaysAway) {
  const auto blank = part(Face)->texture();
  icon_->setAvatarStr(Constants::AVATARS[0]);  // which can't be drawn yet
  // The empty text calls off the face that is awaited but leaves avatarStr() as it was. Asking for
  // the same text again must therefore not be passed over as no change.
  icon_->setAvatarStr("");
  EXPECT_EQ(icon_->avatarStr(), Constants::AVATARS[0]);
  frames(0.5);
  EXPECT_EQ(part(Face)->texture(), blank);
  icon_->setAvatarStr(Constants::AVATARS[0]);
  EXPECT_NE(part(Face)->texture(), blank);
}

TEST_F(UserAvatarIconTest, AMoodTakesTheFacesPlaceOnceItIsDrawn) {
  while (!AvatarCreator::instance().complete()) frame();
  icon_->setAvatarStr(Constants::AVATARS[1]);
  const auto usual = part(Face)->texture();
  icon_->mood(Mood::Triumphant);
  // The usual face stays until the one with the mood is ready, so no blank shows in between. Going
  // back to Mood::Own works at once.
  EXPECT_EQ(part(Face)->texture(), usual);
  for (int i = 0; i < 500 && part(Face)->texture() == usual; ++i) frame();
  EXPECT_NE(part(Face)->texture(), usual);
  EXPECT_NE(part(Face)->texture(), textureNamed("blank_avatar"));
  EXPECT_EQ(icon_->avatarStr(), Constants::AVATARS[1]);
  icon_->mood(Mood::Own);
  EXPECT_EQ(part(Face)->texture(), usual);
}

TEST_F(UserAvatarIconTest, TilesOfTheChooserPopInInTheirOrder) {
  auto pool = make<AvatarPool>(0.4);
  std::vector<std::shared_ptr<ItemView>> tiles{pool->getItem(), pool->getItem(), pool->getItem()};
  stage_->addChild(tiles[0]);
  // Started with only one tile on the stage: the two that are added afterwards must be hidden and
  // wait for their turn as well.
  pool->startApear(0.06, listener_->notes<>("all there"));
  stage_->addChild(tiles[1]);
  stage_->addChild(tiles[2]);
  auto visible = [&] {
    return std::vector<bool>{tiles[0]->visible(), tiles[1]->visible(), tiles[2]->visible()};
  };
  EXPECT_EQ(visible(), std::vector<bool>(3, false));
  // 0.13 lies past two steps of 0.06 and short of the third at 0.18, so two tiles are there.
  frames(0.13);
  EXPECT_EQ(visible(), (std::vector<bool>{true, true, false}));
  frames(2);
  EXPECT_EQ(heard(), Words{"all there"});
  // When the popping is over, each tile must have settled on the pool's scale, which makes 292 *
  // 0.4 = 116.8 wide.
  for (const auto& tile : tiles) EXPECT_NEAR(tile->scale(), 0.4, 1e-6);
  EXPECT_NEAR(tiles[2]->width(), 292 * 0.4, 1e-6);
}

}  // namespace
}  // namespace quorbel
