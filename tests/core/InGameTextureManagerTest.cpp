#include "core/InGameTextureManager.h"

#include "core/Config.h"
#include "core/Dimension.h"
#include "core/Game.h"
#include "core/TextureSettings.h"
#include "support/StageTest.h"

using namespace quorbel;

namespace {

class InGameTextureManagerTest : public StageTest {
 protected:
  InGameTextureManagerTest() {
    const std::string folder = data_ + "/textures/1x/atf-ios/";
    Files::makeFolder(folder);
    for (const char* name : {"tutorial", "labels_results"}) {
      Files::write(folder + name + ".png", Bitmap(4, 4).png());
      Files::write(folder + name + ".atlas", "0 0 4 4 picture\n");
    }
    Files::write(folder + "championBackground.png", Bitmap(4, 4).png());
    Files::init(data_, data_);
    Dimension::init(640, 1136, 326);
    Config::init();
    TextureSettings::init();
  }
  void load() {
    manager_.clean();
    manager_.addAtlasToLoad("tutorial"), manager_.addAtlasToLoad("labels_results");
    manager_.addTextureToLoad("championBackground"), manager_.addTextureToLoad("missing");
    manager_.load(listener_->notes("loaded"));
  }
  std::string held() {
    std::string names;
    for (const char* name : {"tutorial", "labels_results"})
      names += Game::assets().getTextureAtlas(name) ? "x" : "-";
    return names + (Game::assets().getTexture("championBackground") ? "x" : "-");
  }
  InGameTextureManager& manager_ = InGameTextureManager::inst();
  std::shared_ptr<Listener> listener_ = make<Listener>();
};

TEST_F(InGameTextureManagerTest, ReleasesOnlyWhatItLoaded) {
  load();
  EventLoop::settle();
  EXPECT_EQ(listener_->log.size(), 1u);
  EXPECT_EQ(held(), "xxx");
  manager_.unload({"labels_results"});
  EXPECT_EQ(held(), "x-x");
  const auto screen = make<SheetLoan>();
  screen->take({"tutorial"}, nullptr);
  manager_.unload();
  EXPECT_EQ(held(), "x--") << "somebody else needs it still";
  screen->giveBack();
  EXPECT_EQ(held(), "---");
}

TEST_F(InGameTextureManagerTest, WithNothingMissingItCallsBackAtOnce) {
  bool there = false;
  Game::loadTextures({listener_.get(), [&](double done) { there = done == 1; }}, {"tutorial"});
  EventLoop::settle();
  ASSERT_TRUE(there);
  manager_.clean();
  manager_.addAtlasToLoad("tutorial");
  manager_.load(listener_->notes("loaded"));
  EXPECT_EQ(listener_->log.size(), 1u);
  manager_.unload();
  EXPECT_EQ(held(), "x--");
}

}  // namespace
