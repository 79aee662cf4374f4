#include <gtest/gtest.h>

#include <cmath>

#include "levels/level/LevelLayout.h"
#include "levels/level/LevelTouches.h"
#include "levels/level/MapChampion.h"

namespace quorbel {
namespace {

struct Disc {
  Point middle;
  double radius;
};

// Discs on the screen: all of it visible, none over another.
void check(const std::vector<Disc>& discs, double width, double height, const std::string& what) {
  for (std::size_t i = 0; i < discs.size(); ++i) {
    const auto& [at, radius] = discs[i];
    EXPECT_TRUE(at.x - radius >= 0 && at.x + radius <= width && at.y - radius >= 0 && at.y + radius <= height)
        << what << ", disc " << i;
    for (std::size_t j = 0; j < i; ++j)
      EXPECT_GE(std::hypot(at.x - discs[j].middle.x, at.y - discs[j].middle.y), radius + discs[j].radius)
          << what << ", discs " << j << " and " << i;
  }
}

TEST(LevelLayoutTest, RingAndSlotsFitOnEveryDevice) {
  const double face = BaseAvatarIcon::BORDER_WIDTH / 2, slot = 106;
  for (const auto& [width, height] :
       {std::pair{480, 800}, {640, 1136}, {768, 1024}, {540, 960}, {540, 1170}, {640, 960}}) {
    const LevelLayout layout(width, height);
    const std::string device = std::to_string(width) + "x" + std::to_string(height);
    std::vector<Disc> ring{{layout.centre, face * layout.superChampionScale}};
    for (int i = 0; i < 6; ++i) ring.push_back({layout.champion(i), face * layout.championScale});
    check(ring, width, height, device);
    const double reach = layout.champion(1).y - layout.champion(4).y + 2 * face * layout.championScale;
    EXPECT_GE(reach, 0.65 * height) << device;  // and it fills the screen

    for (int champion = 0; champion < 6; ++champion) {
      const Point middle = layout.selected(champion);
      std::vector<Disc> shown{{layout.centre, face * layout.selectedScale * LevelLayout::ZOOM}};
      for (int i = 0; i < 6; ++i) {
        const Point place = layout.slot(champion, i);
        shown.push_back({{layout.centre.x + (place.x - middle.x) * LevelLayout::ZOOM,
                          layout.centre.y + (place.y - middle.y) * LevelLayout::ZOOM},
                         slot * layout.championScale * LevelLayout::ZOOM});
      }
      check(shown, width, height, device + ", champion " + std::to_string(champion));
    }
  }
}

TEST(LevelTouchTest, EachTouchDoesWhatThePlayerExpects) {
  using T = LevelTouch;
  const struct {
    T::Target target;
    int state, answer;
    T::Action action;
    int gameType;
    const char* text;
  } cases[] = {
      {T::CHAMPION, 0, 1, T::NOTHING, -1, ""},
      {T::CHAMPION, 1, -1, T::SELECT, -1, ""},
      {T::CHAMPION, 2, 1, T::START_GAME, 1, ""},
      {T::CHAMPION, 2, 0, T::REFUSE, -1, "Vous ne pouvez pas encore accéder à ce Champion"},
      {T::CHAMPION, 2, -1, T::REFUSE, -1, "Vous avez déjà battu ce Champion"},
      {T::LOCKED_CHAMPION, 1, 0, T::REFUSE, -1, "Vous ne pouvez pas encore défier ce Champion"},
      {T::SUPER_CHAMPION, 2, 1, T::NOTHING, -1, ""},
      {T::SUPER_CHAMPION, 1, 1, T::START_GAME, 2, ""},
      {T::SUPER_CHAMPION, 1, 0, T::REFUSE, -1, "Vous ne pouvez pas encore accéder à ce Super Champion"},
      {T::SUPER_CHAMPION, 1, -1, T::REFUSE, -1, "Vous avez déjà battu ce Super Champion"},
      {T::SLOT, 2, 1, T::START_GAME, 0, ""},
      {T::SLOT, 2, 0, T::REFUSE, -1, ""},
      {T::SLOT, 2, -1, T::REFUSE, -1,
       "Tous vos jetons sont déjà au maximum, il est temps de défier le Champion !"},
      {T::SLOT, 2, -2, T::REFUSE, -1, "Votre jeton est déjà au maximum"},
      {T::GUARD, 2, T::ANY, T::SHOW_MISSION, -1, ""},
  };
  for (const auto& c : cases) {
    const T& touch = T::on(c.target, c.state, c.answer);
    const std::string what = std::to_string(c.target) + ", state " + std::to_string(c.state) + ", answer " +
                             std::to_string(c.answer);
    EXPECT_EQ(touch.action, c.action) << what;
    EXPECT_EQ(touch.gameType, c.gameType) << what;
    EXPECT_EQ(std::string(touch.text ? touch.text : ""), c.text) << what;
  }
}

}  // namespace
}  // namespace quorbel
