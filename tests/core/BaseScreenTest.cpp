#include "core/BaseScreen.h"

#include "core/Dimension.h"
#include "core/ViewRegistry.h"
#include "support/StageTest.h"

using namespace quorbel;

namespace {

struct Page : BaseScreen {
  void initializeContent() override { param(Param<int>{"level"}, level); }
  int level = 0;
};

class BaseScreenTest : public StageTest {
 protected:
  BaseScreenTest() {
    Dimension::init(640, 1136, 326);
    page_ = make<Page>();
  }
  std::shared_ptr<Page> page_;
};

TEST_F(BaseScreenTest, SlidesInDeafAndOutAgain) {
  const auto& asset = page_->asset();
  stage_->addChild(asset);
  EXPECT_EQ(asset->x(), 640);
  frame();
  EXPECT_TRUE(asset->flattened());
  frames(0.25);
  EXPECT_TRUE(asset->x() > 0 && asset->x() < 320 && !asset->touchable());
  frames(0.3);
  EXPECT_TRUE(asset->x() == 0 && asset->touchable() && !asset->flattened());
  page_->hide();
  frames(0.6);
  EXPECT_FALSE(asset->stage());
}

TEST_F(BaseScreenTest, AskedForAgainWhileLeavingItStays) {
  stage_->addChild(page_->asset());
  frames(0.6);
  page_->hide();
  frames(0.5);
  page_->appear();
  EXPECT_FALSE(page_->asset()->flattened()) << "it may look different by now";
  frames(1);
  EXPECT_TRUE(page_->asset()->stage());
  EXPECT_EQ(page_->asset()->x(), 0);
}

TEST_F(BaseScreenTest, TakesParametersByName) {
  EXPECT_TRUE(page_->setParam("level", std::string("3")));
  EXPECT_EQ(page_->level, 3);
  EXPECT_FALSE(page_->setParam("nothing", 1));
}

TEST(ViewRegistryTest, ANameBelongsToOneView) {
  ViewRegistry::popup({.name = "first"});
  EXPECT_THROW(ViewRegistry::screen({.name = "first"}), std::logic_error);
}

}  // namespace
