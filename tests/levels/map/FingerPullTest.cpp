#include "levels/map/FingerPull.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <cmath>

using namespace quorbel;

namespace {

constexpr double WIDTH = 640, SCALE = 1.136;

CorridorPlan planOf(int pages) {
  CorridorPlan plan(WIDTH, SCALE);
  plan.pages = pages;
  return plan;
}

TEST(CorridorPlan, TheWallHasNoHolesAndThePagesStandInItsNiches) {
  const CorridorPlan plan = planOf(9);
  for (double scroll = -60; scroll < plan.scroll(8) + 200; scroll += 37) {
    auto parts = plan.parts(scroll);
    std::sort(parts.begin(), parts.end());
    EXPECT_LE(parts[0], 0.001) << scroll;
    EXPECT_GE(parts[2] + 1024 * SCALE, WIDTH) << scroll;
    EXPECT_NEAR(parts[1] - parts[0], 1024 * SCALE, 0.001) << scroll;
  }
  for (int page = 0; page < 9; ++page) {
    EXPECT_EQ(plan.pageAt(plan.scroll(page)), page);
    const double first = plan.parts(plan.scroll(page))[0], niche = first + (320 + page % 4 * 768) * SCALE;
    EXPECT_NEAR(std::remainder(niche - WIDTH / 2, 3072 * SCALE), 0, 0.001) << page;
  }
}

// A finger that goes sideways by `way` in steps of 1/60 s.
struct Pull {
  const char* what;
  int from;
  double way, seconds, pause;  // it may rest before it is lifted
  int to;
  bool tap;
};

TEST(FingerPull, TheCorridorComesToRestOnOnePage) {
  const CorridorPlan plan = planOf(5);
  const Pull pulls[] = {{"a tap", 2, 0, 0.1, 0, 2, true},
                        {"a tap with an unsteady finger", 2, 12, 0.2, 0, 2, true},
                        {"a throw to the left", 2, -200, 0.15, 0, 3, false},
                        {"a throw to the right", 2, 200, 0.15, 0, 1, false},
                        {"a throw over most of the stage", 2, -560, 0.3, 0, 3, false},
                        {"a throw before the first page", 0, 200, 0.15, 0, 0, false},
                        {"a throw behind the last one", 4, -200, 0.15, 0, 4, false},
                        {"slowly, not far", 2, -200, 0.8, 0, 2, false},
                        {"slowly, over the middle", 2, -500, 2, 0, 3, false},
                        {"fast, but it stops", 2, -200, 0.15, 1, 2, false}};
  for (const Pull& pull : pulls) {
    FingerPull finger;
    double time = 10, scroll = plan.scroll(pull.from);
    finger.begin({300, 400}, time, scroll);
    const int steps = int(pull.seconds * 60);
    double x = 300;
    for (int i = 1; i <= steps; ++i) {
      x = 300 + pull.way * i / steps;
      scroll = finger.move({x, 400}, time += 1 / 60.0, plan);
    }
    const auto rest = finger.end({x, 400}, time + 1 / 60.0 + pull.pause, scroll, plan.pageAt(scroll), plan);
    EXPECT_EQ(rest.page, pull.to) << pull.what;
    EXPECT_EQ(rest.tap, pull.tap) << pull.what;
    EXPECT_GE(rest.seconds, 0.3) << pull.what;
    EXPECT_LE(rest.seconds, 0.5) << pull.what;
  }
}

}  // namespace
