#include "app/AppTest.h"
#include "app/script/TestGames.h"
#include "core/AnswerTypeEnum.h"
#include "core/Game.h"
#include "core/SoundEnum.h"
#include "play/Model.h"

using namespace quorbel;

namespace {

using TickingTest = AppTest;

TEST_F(TickingTest, TheLastSecondsTickUntilTheVerdictOrUntilTheGameIsLeft) {
  launch();
  ASSERT_TRUE(startTestGame("Mission", 1, 0));
  const auto ticks = [] { return Game::fxSound().isPlaying(SoundEnum::TIK_TAK); };
  const std::function<void()> ends[] = {
      [] { Model::instance().checkPlayerAnswer("Paris", AnswerTypeEnum::DUO); },
      [] { send(ShowScreenNote("MapScreen")); }};
  for (const auto& end : ends) {
    for (int i = 0; i < 400 && !ticks(); ++i) frames(0.1);
    ASSERT_TRUE(ticks());
    end();
    EXPECT_FALSE(ticks());
  }
  frames(8);
  EXPECT_FALSE(ticks());
  EXPECT_EQ(ViewRegistry::currentScreen, "MapScreen");
}

}  // namespace
