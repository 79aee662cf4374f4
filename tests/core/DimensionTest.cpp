#include "core/Dimension.h"

#include <gtest/gtest.h>

using namespace quorbel;

namespace {

TEST(DimensionTest, MetricsOfKnownScreens) {
  struct {
    int width, height;
    double real, stage, relative, relative2;
    int stageWidth, stageHeight, halfWidth, halfHeight;
  } const screens[] = {
      {640, 1136, 1, 1, 1, 1, 640, 1136, 320, 568},
      {640, 960, 0.8451, 1, 0.8451, 0.8451, 640, 960, 320, 480},
      {750, 1334, 1.1743, 1, 1, 1.1743, 750, 1334, 375, 667},
      {768, 1024, 0.9014, 1, 0.9014, 0.9014, 768, 1024, 384, 512},
      {1080, 1920, 1.6901, 2, 0.8451, 0.8451, 540, 960, 270, 480},
      {1242, 2208, 1.9437, 2, 0.9718, 0.9718, 621, 1104, 310, 552},
      {1536, 2048, 1.8028, 2, 0.9014, 0.9014, 768, 1024, 384, 512},
      {1440, 2560, 2.2535, 2, 1, 1.2535, 720, 1280, 360, 640},
      {1280, 2272, 2, 2, 1, 2, 640, 1136, 320, 568},
      {1080, 2340, 2.0599, 2, 0.8438, 1.0599, 540, 1170, 270, 585},  // long: its width is what counts
      {480, 800, 0.7042, 1, 0.7042, 0.7042, 480, 800, 240, 400},
  };
  for (const auto& s : screens) {
    SCOPED_TRACE(std::to_string(s.width) + "x" + std::to_string(s.height));
    Dimension::init(s.width, s.height, 326);
    EXPECT_NEAR(Dimension::realScale(), s.real, 1e-4);
    EXPECT_EQ(Dimension::stageScale(), s.stage);
    EXPECT_NEAR(Dimension::relativeScale(), s.relative, 1e-4);
    EXPECT_NEAR(Dimension::relativeScale2(), s.relative2, 1e-4);
    EXPECT_EQ(Dimension::stageWidth(), s.stageWidth);
    EXPECT_EQ(Dimension::stageHeight(), s.stageHeight);
    EXPECT_EQ(Dimension::halfStageWidth(), s.halfWidth);
    EXPECT_EQ(Dimension::halfStageHeight(), s.halfHeight);
    EXPECT_EQ(Dimension::resolution(), s.stage == 2 ? "hd" : "sd");
  }
}

TEST(DimensionTest, Limits) {
  Dimension::init(480, 854, 200);
  EXPECT_TRUE(Dimension::isSmallDevice());
  Dimension::init(480, 855, 200);
  EXPECT_FALSE(Dimension::isSmallDevice());
  Dimension::init(414, 552, 100);  // 6.9 inches
  EXPECT_FALSE(Dimension::isTablet());
  Dimension::init(414, 553, 100);
  EXPECT_TRUE(Dimension::isTablet());
}

}  // namespace
