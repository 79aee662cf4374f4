#include "device/Sounds.h"

#include <atomic>
#include <chrono>
#include <thread>

#include "device/SoundStream.h"
#include "device/Worker.h"
#include "support/DeviceTest.h"

using namespace quorbel;

namespace {

class SoundsTest : public DeviceTest {
 protected:
  SoundsTest() { Sounds::init(); }
  ~SoundsTest() override { Sounds::shutdown(); }
  SoundGroup loop_, fx_;
};

TEST_F(SoundsTest, LoopsGoOnWhereTheyWerePausedOrBeginAnew) {
  constexpr int LENGTH = 37000, HEARD = 30000;  // ms
  for (const bool restart : {false, true}) {
    loop_.playLoop("LOOP MAP", 0.15, 1, true);
    EXPECT_FALSE(fx_.isPlaying("LOOP MAP"));
    pass(HEARD);
    loop_.pauseAll();
    pass(100 * LENGTH);
    EXPECT_FALSE(loop_.isPlaying("LOOP MAP"));
    for (int i = 0; i < 2; ++i) loop_.playLoop("LOOP MAP", 0.15, 1, restart);
    EXPECT_TRUE(loop_.isPlaying("LOOP MAP"));
    pass(LENGTH - HEARD + 1000);
    EXPECT_EQ(loop_.isPlaying("LOOP MAP"), restart);
  }
}

// What mutes the effects when one has ended must not silence the music that has its place in the mixer by
// now.
TEST_F(SoundsTest, AnEndedEffectLeavesItsChannelAlone) {
  fx_.add("shortpop");
  pass(0);
  fx_.playFx("shortpop");
  Mix_HaltChannel(0);
  loop_.playLoop("LOOP MAP", 0.15, 80, true);
  fx_.mute(true);
  EXPECT_EQ(Mix_Volume(0, -1), MIX_MAX_VOLUME);
}

TEST_F(SoundsTest, AStreamBeginsAnewWithoutAGapAndIsSilentAfterItsLastTime) {
  const auto stream = SoundStream::open(Files::assets() + "/sounds/BRAVO.ogg", 2);
  ASSERT_TRUE(stream);
  const auto length = std::size_t(stream->bytes());
  std::string heard(3 * length, 'x');
  for (std::size_t at = 0; at < heard.size(); at += 4000)
    stream->read(heard.data() + at, int(std::min<std::size_t>(4000, heard.size() - at)));
  EXPECT_NE(heard.substr(0, length), std::string(length, 0));
  EXPECT_EQ(heard.substr(0, length), heard.substr(length, length));
  EXPECT_EQ(heard.substr(2 * length), std::string(length, 0));
}

// A jump in the level would click.
TEST_F(SoundsTest, APausedStreamGlidesIntoSilenceAndGoesOnWhereItStood) {
  constexpr std::size_t PIECE = 2 * SoundStream::GLIDE * SoundStream::RATE / 1000;
  const std::string path = Files::assets() + "/sounds/BRAVO.ogg";
  const auto whole = SoundStream::open(path, 1), halting = SoundStream::open(path, 1);
  const auto next = [](SoundStream& stream) {
    std::vector<Sint16> levels(PIECE);
    stream.read(reinterpret_cast<char*>(levels.data()), int(PIECE * sizeof(Sint16)));
    return levels;
  };
  for (int i = 0; i < 4; ++i) next(*whole), next(*halting);
  halting->paused(true);
  const auto heard = next(*whole), fading = next(*halting);
  EXPECT_NEAR(fading.front(), heard.front(), 2);
  EXPECT_NEAR(fading[PIECE / 2], heard[PIECE / 2] / 2, 2);
  EXPECT_EQ(fading.back(), 0);
  for (int i = 0; i < 3; ++i) EXPECT_EQ(next(*halting), std::vector<Sint16>(PIECE));
  halting->paused(false);
  next(*whole), next(*halting);
  EXPECT_EQ(next(*halting), next(*whole));
}

TEST(PitchLadderTest, WhatFollowsAtOnceClimbsAndAfterARestBeginsAnew) {
  PitchLadder ladder;
  double before = 0;
  for (int i = 0; i < 8; ++i) {
    const double pitch = ladder.next(1000 + 50 * i);
    EXPECT_GT(pitch, before);
    before = pitch;
  }
  for (int i = 8; i < 30; ++i) EXPECT_LE(ladder.next(1000 + 50 * i), before);
  EXPECT_EQ(ladder.next(5000), 1);
}

// A device that is closed under a decoder can hang the program.
TEST_F(SoundsTest, TheDeviceOutlivesRunningDecoders) {
  std::atomic<int> state = 0;
  Worker::run([&] {
    state = 1;
    std::this_thread::sleep_for(std::chrono::milliseconds(50));
    state = 2;
  });
  while (state == 0) std::this_thread::yield();
  Sounds::shutdown();
  EXPECT_EQ(state, 2);
  Sounds::init();
  fx_.playFx("shortpop");  // and a device that opens again has decoders
  pass(0);
  EXPECT_TRUE(fx_.isPlaying("shortpop"));
}

TEST_F(SoundsTest, EffectsEndByThemselvesAndMissingOnesAreSilent) {
  fx_.add("shortpop");
  fx_.playFx("shortpop"), fx_.playFx("no such sound");
  EXPECT_TRUE(fx_.isPlaying("shortpop"));
  fx_.mute(true);
  pass(5000);
  EXPECT_FALSE(fx_.isPlaying("shortpop"));
  fx_.stop("shortpop"), fx_.pause("never played");
}

}  // namespace
