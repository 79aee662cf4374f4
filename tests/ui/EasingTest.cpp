#include <gtest/gtest.h>

#include "core/Dimension.h"
#include "stage/Easing.h"
#include "ui/motion/CustomTransition.h"

using namespace quorbel;

TEST(EasingTest, EveryNamedEasingHasItsCurve) {
  Dimension::init(640, 1136, 0);
  CustomTransition::registerAll();
  const struct {
    const char* name;
    double at, value;
  } cases[] = {{"linear", 0.3, 0.3},
               {"easeIn", 0.5, 0.125},
               {"easeOut", 0.5, 0.875},
               {"easeInOut", 0.25, 0.0625},
               {"easeInOut", 0.75, 0.9375},
               {"easeInBack", 0.5, -0.0877},
               {"easeOutBack", 0.5, 1.0877},
               {"easeOutElastic", 0.1, 1.25},
               {"veryEaseOutElastic", 0.1, 1.0714},
               {"lightEaseOutElastic", 0.1, 0.8455},
               {"lightEaseOutElastic", 0.2, 1.2023},
               {"quorbelEaseOutElastic", 0.1, 1.4045},
               {"heavyEasyOutBack", 0.513, 1.2132},
               {"lightEasyOutBack", 0.667, 1.037},
               {"customEaseInOut", 0.5, 0.875},
               {"transitionColor", 0.5, 127 / 255.0},
               {"transitionColor", 0.999, 254 / 255.0}};
  for (const auto& c : cases) {
    EXPECT_NEAR(easing(c.name)(c.at), c.value, 0.0001) << c.name << " at " << c.at;
    EXPECT_NEAR(easing(c.name)(0), 0, 1e-9) << c.name;
    EXPECT_NEAR(easing(c.name)(1), c.name == std::string("customEaseInOut") ? 1.5 : 1, 1e-9) << c.name;
  }
}
