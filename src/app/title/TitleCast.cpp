#include "app/title/TitleCast.h"

#include <algorithm>
#include <cmath>

#include "core/ClipLibraryManager.h"
#include "core/Dimension.h"
#include "core/TextureSettings.h"
#include "device/EventLoop.h"
#include "device/Worker.h"
#include "levels/LevelSystem.h"
#include "player/avatar/AvatarPainter.h"
#include "stage/Tween.h"
#include "ui/Studio.h"

namespace quorbel {

namespace {

// From the back to the front: the level, the place beside the middle of the podium in the studio's picture,
// and the arm that waves.
constexpr struct {
  int level;
  Point place;
  int arm;  // 0: the left one in the picture; -1: none
} CAST[] = {{2, {-98, 638}, 0}, {1, {98, 638}, 1}, {3, {0, 645}, -1}};

constexpr Rectangle FIGURE{16, -30, 224, 482};  // of an avatar's picture
constexpr Rectangle SHADOW{-90, -22, 180, 40};  // from between the feet
constexpr double MIDDLE = 128, FEET = 452, TALL = 452, LIPS = 305,
                 WIDEST = 0.82;               // above the feet; of the studio's scale
constexpr double PLAYER = 220, ELBOW = 70;    // widths: of the player's picture, of half a star
constexpr double BEFORE = 658;                // the podium's middle, in the studio's picture
constexpr double RAISED = 2.5, SWINGS = 0.3;  // radians

// Where an arm hangs, in the avatar's picture, with room for a cuff and a hand.
Rectangle armOf(int arm) {
  constexpr double WIDTH = 80, ABOVE = 30, HEIGHT = 160;
  const double shoulder = MIDDLE + (arm ? 1 : -1) * AvatarPainter::SHOULDER.x;
  return {shoulder - WIDTH / 2, AvatarPainter::SHOULDER.y - ABOVE, WIDTH, HEIGHT};
}

}  // namespace

struct TitleCast::Drawn {
  Bitmap body, arm;
};

TitleCast::Drawn TitleCast::draw(AvatarPainter& painter, const std::string& avatar, int arm) {
  if (arm < 0) return {painter.standing(avatar, FIGURE), {}};
  const char* name = AvatarPainter::ARMS[arm];
  return {painter.standingInPieces(avatar, FIGURE, name, false),
          painter.standingInPieces(avatar, armOf(arm), name, true)};
}

void TitleCast::build() {
  touchable(false);
  addEventListener(REMOVED_FROM_STAGE, {this, &TitleCast::goHome});
  for (Star& star : stars_) {
    star.figure = make<Sprite>();
    star.figure->visible(false);
    star.arm = make<Image>();
    star.body = make<Image>();
    star.body->place(FIGURE.x - MIDDLE, FIGURE.y - FEET);
    const auto shadow = picture("soft_disc");
    shadow->color(0x2A0654);
    shadow->alpha(0.5);
    shadow->box(SHADOW.width, SHADOW.height);
    shadow->place(SHADOW.x, SHADOW.y);
    star.figure->addChildren(shadow, star.arm, star.body);
    addChild(star.figure);
  }
}

void TitleCast::layout(double titleBottom, const Rectangle& button) {
  constexpr double OVER = 24, MOST = 60, GAP = 10;  // a crown may hide a little of the title's rim
  constexpr double SMALLEST = 0.5;
  const double unit = Studio::scale(), feet = CAST[2].place.y * unit;
  size_ = std::min((feet - titleBottom + OVER) / TALL, WIDEST * unit);
  size_ = std::max(size_, (feet - button.y) / LIPS);  // nobody speaks through the button
  if (feet - size_ * TALL < titleBottom - MOST) size_ = (feet - button.bottom() - GAP) / TALL;
  apart_ = PLAYER / 2 + ELBOW * size_;
  parts_ = size_ < SMALLEST;
  if (parts_) {
    size_ = (BEFORE * unit - titleBottom + MOST) / TALL;
    apart_ = button.width / 2 + ELBOW * size_;
  }
  makeRoom(false);
}

bool TitleCast::isThere(std::size_t index) const {
  return stars_[index].body->texture() && !((parts_ || room_) && CAST[index].arm < 0);
}

Point TitleCast::place(std::size_t index) const {
  const double unit = Studio::scale(), middle = Dimension::stageWidth() / 2.0;
  const auto& star = CAST[index];
  if (!parts_ && !room_) return {middle + star.place.x * unit, star.place.y * unit};
  return {middle + (star.arm ? apart_ : -apart_), BEFORE * unit};
}

// One after the other: their pictures are large, and nothing else waits for them.
void TitleCast::welcome(const ClockPtr& clock) {
  clock_ = clock;
  const auto library = ClipLibraryManager::getInstance().getLibrary("avatar");
  if (!library || stars_[0].body->texture()) return;
  std::array<std::string, std::size(CAST)> avatars;
  for (std::size_t i = 0; i < avatars.size(); ++i)
    if (const auto level = LevelSystem::inst().getLevel(CAST[i].level))
      avatars[i] = level->superChampion->avatar;
  const double scale = size_ * TextureSettings::scale();
  const Callback<std::size_t, const Drawn&> done{
      this, [this, scale](std::size_t index, const Drawn& drawn) { arrive(index, drawn, scale); }};
  Worker::run([library, avatars, scale, done] {
    AvatarPainter painter(*library, scale);
    for (std::size_t i = 0; i < avatars.size(); ++i) {
      if (!avatars[i].starts_with("v3:")) continue;  // a photograph has no legs to stand on
      const auto drawn = std::make_shared<const Drawn>(draw(painter, avatars[i], CAST[i].arm));
      EventLoop::post([=] { done(i, *drawn); });
    }
  });
}

void TitleCast::arrive(std::size_t index, const Drawn& drawn, double scale) {
  if (!stage()) return;
  const auto show = [scale](Image& image, const Bitmap& picture) {
    if (!picture.width()) return;
    image.texture(Texture::fromBitmap(picture, scale));
    image.sizeToTexture();
  };
  show(*stars_[index].body, drawn.body);
  show(*stars_[index].arm, drawn.arm);
  enter(index);
}

// They take much memory, which the next screen needs.
void TitleCast::goHome() {
  for (const Star& star : stars_) {
    star.figure->visible(false);
    for (const auto& image : {star.body, star.arm}) image->texture(nullptr);
  }
}

void TitleCast::enter(std::size_t index) {
  constexpr double SPRINGS = 0.45, BETWEEN = 0.12, SMALL = 0.2;
  auto& figure = *stars_[index].figure;
  figure.visible(isThere(index));
  figure.scale(SMALL * size_);
  figure.alpha(0);
  auto comes = make<Tween>(&figure, SPRINGS, "easeOutBack");
  comes->delay(double(index) * BETWEEN).scale(size_);
  auto appears = make<Tween>(&figure, SPRINGS / 3);
  appears->delay(double(index) * BETWEEN).alpha(1);
  clock_->add(comes);
  clock_->add(appears);
  if (CAST[index].arm >= 0) wave(index);
}

// The arm turns about the shoulder and stays up.
void TitleCast::wave(std::size_t index) {
  constexpr double SECONDS = 2.4, TIMES = 4;
  const double side = CAST[index].arm ? -1 : 1;
  auto& arm = *stars_[index].arm;
  const Rectangle part = armOf(CAST[index].arm);
  arm.pivotX(part.width / 2);
  arm.pivotY(AvatarPainter::SHOULDER.y - part.y);
  arm.place(-side * AvatarPainter::SHOULDER.x, AvatarPainter::SHOULDER.y - FEET);
  auto waves = make<Tween>(&arm, SECONDS);
  waves->value([] { return 0.0; },
               [&arm, side](double way) {
                 arm.rotation(side * (RAISED + SWINGS * (1 - way) * std::sin(2 * M_PI * TIMES * way)));
               },
               1);
  clock_->add(waves);
}

void TitleCast::leave(double delay) {
  constexpr double UP = 0.15, DOWN = 0.25, HIGH = 0.08;
  for (const Star& star : stars_) {
    auto up = make<Tween>(star.figure.get(), UP, "easeOut"),
         down = make<Tween>(star.figure.get(), DOWN, "easeIn");
    up->delay(delay).y(star.figure->y() - HIGH * FEET * size_);
    down->delay(delay + UP).y(star.figure->y()).scale(0).alpha(0);
    clock_->add(up);
    clock_->add(down);
  }
}

void TitleCast::makeRoom(bool v) {
  room_ = v;
  for (std::size_t i = 0; i < stars_.size(); ++i) {
    const Point at = place(i);
    stars_[i].figure->place(at.x, at.y);
    stars_[i].figure->visible(isThere(i));
  }
}

}  // namespace quorbel
