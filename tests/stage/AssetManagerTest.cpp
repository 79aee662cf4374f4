#include "stage/AssetManager.h"

#include "stage/Image.h"
#include "support/StageTest.h"

using namespace quorbel;

namespace {

class AssetManagerTest : public StageTest {
 protected:
  AssetManagerTest() {
    Files::write(data_ + "/good.png", Bitmap(8, 4).png());
    Files::write(data_ + "/page.png", Bitmap(8, 4).png());
    Files::write(data_ + "/page.atlas", "2 1 4 2 a picture\n");
    Files::write(data_ + "/broken.png", "\x89PNG but not really");
  }
  std::vector<double> load(const std::vector<std::string>& names) {
    std::vector<std::string> files;
    for (const auto& name : names) files.push_back(data_ + "/" + name);
    std::vector<double> progress;
    auto owner = make<Listener>();
    assets_->load(files, 2, {owner.get(), [&](double done) { progress.push_back(done); }});
    EventLoop::settle();
    return progress;
  }
  std::shared_ptr<AssetManager> assets_ = make<AssetManager>();
};

TEST_F(AssetManagerTest, AlwaysEndsWithOneWhatever) {
  EXPECT_EQ(load({}), std::vector<double>{1});
  EXPECT_EQ(load({"missing"}), std::vector<double>{1});
  EXPECT_EQ(load({"good", "missing", "broken", "page"}), (std::vector<double>{0.25, 0.5, 0.75, 1}));
}

TEST_F(AssetManagerTest, UnloadedPicturesStayWithWhoeverShowsThem) {
  load({"good", "page"});
  const auto single = assets_->getTexture("good"), part = assets_->getTexture("a picture");
  ASSERT_TRUE(single && part);
  EXPECT_EQ(single->width(), 4);  // points
  EXPECT_EQ(part->width(), 2);
  EXPECT_EQ(part->uv(), (Rectangle{0.25, 0.25, 0.5, 0.5}));
  const auto held = assets_->bytes();
  assets_->remove("good"), assets_->remove("page");
  EXPECT_FALSE(assets_->getTexture("good"));
  EXPECT_FALSE(assets_->getTexture("a picture"));
  EXPECT_EQ(assets_->bytes(), held);
}

TEST_F(AssetManagerTest, APictureIsKnownBeforeItIsLoadedAndLosesItsPixelsOnceUnseen) {
  assets_->expect(data_ + "/", 2);
  const auto part = assets_->picture("a picture");
  ASSERT_TRUE(part);
  EXPECT_EQ(part->width(), 2);
  EXPECT_FALSE(part->gpu());
  EXPECT_FALSE(assets_->picture("nobody's"));
  for (int round = 0; round < 2; ++round) {  // it comes back as the same object
    load({"page"});
    EXPECT_EQ(assets_->getTexture("a picture"), part);
    EXPECT_TRUE(part->gpu());
    assets_->remove("page");
    for (int i = 0; i < 70; ++i) stage_->draw(), frame();
    EXPECT_FALSE(part->gpu());
  }
  stage_->addChild(make<Image>(part));  // and when it is drawn all the same
  stage_->draw();
  EventLoop::settle();
  EXPECT_TRUE(part->gpu());
}

TEST_F(AssetManagerTest, OfWhatIsWiderThanTheStageOnlyTheMiddleIsKept) {
  assets_->keepMiddle("good", 2);
  load({"good", "page"});
  const auto cut = assets_->getTexture("good");
  ASSERT_TRUE(cut);
  EXPECT_EQ(cut->width(), 4);  // nobody who shows it notices
  EXPECT_EQ(cut->gpu()->width, 4);
  EXPECT_EQ(cut->uv(), (Rectangle{-0.5, 0, 2, 1}));
  EXPECT_EQ(assets_->getTextureAtlas("page")->getTexture("a picture")->gpu()->width, 8);
}

}  // namespace
