#include "core/Game.h"

#include "core/SoundEnum.h"
#include "support/DeviceTest.h"

using namespace quorbel;

namespace {

using GameTest = DeviceTest;

TEST_F(GameTest, MusicPlaysOnHoweverLongTheDeviceSlept) {
  constexpr int WEEK = 7 * 24 * 3600 * 1000;
  Game::playMusic(SoundEnum::MAP_CHAMPION);
  pass(WEEK);
  EXPECT_TRUE(Game::loopSound().isPlaying(SoundEnum::MAP_CHAMPION));
  Game::playMusic(nullptr);
}

}  // namespace
