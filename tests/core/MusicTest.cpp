#include "core/Music.h"

#include "core/Game.h"
#include "core/SoundEnum.h"
#include "support/DeviceTest.h"

using namespace quorbel;

namespace {

class MusicTest : public DeviceTest {
 protected:
  ~MusicTest() override { Music::play(""); }
  static bool plays(const char* piece) { return Game::loopSound().isPlaying(piece); }
};

TEST_F(MusicTest, ItPlaysOnHoweverLongTheDeviceSlept) {
  constexpr int WEEK = 7 * 24 * 3600 * 1000;
  Music::play(SoundEnum::MAP_CHAMPION);
  pass(WEEK);
  EXPECT_TRUE(plays(SoundEnum::MAP_CHAMPION));
}

TEST_F(MusicTest, WaitsForAJingleUntilThatIsOverOrCutOff) {
  constexpr const char *MAP = SoundEnum::MAP_CHAMPION, *JINGLE = SoundEnum::DEFI_WIN;
  for (const bool isCutOff : {false, true}) {
    Music::interrupt(JINGLE);
    Music::play(MAP);
    pass(3000);
    EXPECT_FALSE(plays(MAP));
    if (isCutOff)
      Music::cutOff(JINGLE);
    else
      pass(5000);
    EXPECT_TRUE(plays(MAP)) << isCutOff;
  }
  Music::interrupt(JINGLE);
  Music::play(SoundEnum::QUESTION_PLAY);  // the next game has begun
  EXPECT_TRUE(plays(SoundEnum::QUESTION_PLAY));
  EXPECT_FALSE(Game::fxSound().isPlaying(JINGLE));
}

}  // namespace
