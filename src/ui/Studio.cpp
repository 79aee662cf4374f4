#include "ui/Studio.h"

#include <algorithm>

#include "core/Dimension.h"
#include "stage/Stage.h"
#include "stage/Tween.h"
#include "ui/GrayscaleFilter.h"
#include "ui/StudioArch.h"

namespace quorbel {

namespace {

constexpr std::uint32_t CYAN = 0x01A2B6, DEEP = 0x0A5C9E, DARK = 0x403F41, NIGHT = 0x160A30, LILAC = 0xE3CCFF,
                        DUSK = 0x0B1450, VIOLET_DUSK = 0x32086A, LOST_DUSK = 0x260E4A, EVENING = 0x7A2BD0;
constexpr double DELTA_Y = 0.45, BACKGROUND_RATIO = 1.109375, UPPER_PART = 0.8;
const GrayscaleFilter GREY(0.5f, 0.2f, 0.3f);
constexpr double FLOOR_TOP = 600, FLOOR_SIZE = 2, FLOOR_EDGE = 610;  // in the studio's picture

constexpr double SIT_DOWN = 1, BENT = 0.5;  // seconds until all have come; how low they sit when it is dark

}  // namespace

const Filter Studio::VIOLET = Filter::matrix({0.9f,   0.3f, 0.25f, 0, 0, 0.9f, -0.26f, 0.28f, 0, 0,  //
                                              -0.35f, 0.2f, 0.85f, 0, 0, 0,    0,      0,     1, 0});

double Studio::scale() { return BACKGROUND_RATIO * std::max(1.0, Dimension::scale()); }

double Studio::floorEdge() { return FLOOR_EDGE * scale() - DELTA_Y * UPPER_PART * Dimension::stageHeight(); }

void Studio::build() {
  clipRect(Rectangle{0, 0, double(Dimension::stageWidth()), double(Dimension::stageHeight())});
  addScene();
  if (look_.opacity < 1) addVeil();
  if (look_.grey) addSpotlight();
  if (look_.up && !look_.grey) addDusk(look_.violet ? VIOLET_DUSK : DUSK, 0.42, 0.6, 0.45);
  if (look_.grey && !look_.up) addDusk(LOST_DUSK, 0.33, 0.46, 0.7);  // deeper: the arch's lamps hang there
  if (look_.up || look_.grey) return;
  audience_ = make<Audience>();
  audience_->y(Dimension::stageHeight() + Audience::tall());
  addChild(audience_);
}

Filter Studio::tint() const { return look_.grey ? GREY : look_.violet ? VIOLET : Filter(); }

// The middle of the picture, as high as the stage shows of it. Two images, so that the lower can fade out.
void Studio::addScene() {
  const double width = Dimension::stageWidth(), height = Dimension::stageHeight();
  auto upper = picture("background"), lower = picture("background");
  double across = 1, down = 1;
  if (height > width && upper->texture()) {
    across = width / upper->texture()->width() / scale();
    down = std::min(1.0, Dimension::scale());
  }
  const double left = (1 - across) / 2;
  upper->window({left, 0, across, UPPER_PART * down});
  lower->window({left, UPPER_PART * down, across, (1 - UPPER_PART) * down});
  upper->box(width, UPPER_PART * height);
  lower->box(width, (1 - UPPER_PART) * height);
  lower->y(UPPER_PART * height);
  scene_ = make<Sprite>();
  scene_->addChildren(upper, lower);
  if (look_.up) lower->cornerAlpha({1, 1, 0, 0});
  for (const auto& part : {upper, lower}) part->filter(tint());
  if (look_.violet) addArch(upper->texture());
  addFloor();
  if (!look_.grey) {
    dusk_ = make<Quad>(width, height, DUSK);
    dusk_->visible(false);
    lights_ = make<StudioLights>(scale());
    scene_->addChildren(dusk_, lights_);
  }
  addChild(scene_);
}

void Studio::addArch(const TexturePtr& studio) {
  auto arch = make<StudioArch>(studio);
  arch->scale(scale());
  arch->x(Dimension::stageWidth() / 2.0 - StudioArch::MIDDLE * scale());
  scene_->addChild(arch);
}

// Where the picture fades out, down to the bottom of the stage once it is up. It covers the podium: whoever
// has won or lost brings his own.
void Studio::addFloor() {
  floor_ = floor(tint());
  floor_->alpha(look_.up || look_.bare ? 1 : 0);
  scene_->addChild(floor_);
}

SpritePtr Studio::floor(const Filter& tint) {
  auto made = make<Sprite>();
  for (const double side : {-1, 1}) {
    auto half = picture("studio_floor", FLOOR_SIZE * scale());
    half->scaleX(side * half->scaleX());
    half->place(Dimension::stageWidth() / 2.0, FLOOR_TOP * scale());
    half->filter(tint);
    made->addChild(half);
  }
  return made;
}

void Studio::addVeil() {
  auto veil = make<Quad>(Dimension::stageWidth(), Dimension::stageHeight(), look_.grey ? DARK : CYAN);
  for (auto corner : {Quad::BottomLeft, Quad::BottomRight}) veil->corner(corner, look_.grey ? DARK : DEEP);
  veil->alpha(1 - look_.opacity);
  addChild(veil);
}

// Lights the player who has lost. Around him it is dark, and the floor lies in a violet evening.
void Studio::addSpotlight() {
  constexpr double FLOOR = 0.45, STRENGTH = 0.42;
  const double width = Dimension::stageWidth(), height = Dimension::stageHeight();
  auto evening = make<Quad>(width, (1 - FLOOR) * height, EVENING);
  evening->y(FLOOR * height);
  evening->corner(Quad::TopLeft, EVENING, 0);
  evening->corner(Quad::TopRight, EVENING, 0);
  evening->alpha(STRENGTH);
  auto beam = picture("studio_beam");
  beam->width(width * 1.5);
  beam->height(height * 0.8);
  beam->color(LILAC);
  beam->place(-width / 4, -height * 0.05);
  auto darkness = picture("darkness");
  darkness->box(width, height);
  darkness->color(NIGHT);
  addChildren(evening, beam, darkness);
}

// The lower half has white words that tell how the game ended, and on low screens the brightest part of the
// studio lies behind them.
void Studio::addDusk(std::uint32_t color, double begins, double fallen, double strength) {
  const double width = Dimension::stageWidth(), height = Dimension::stageHeight();
  auto falling = make<Quad>(width, (fallen - begins) * height, color);
  falling->y(begins * height);
  falling->corner(Quad::TopLeft, color, 0);
  falling->corner(Quad::TopRight, color, 0);
  auto night = make<Quad>(width, (1 - fallen) * height, color);
  night->y(fallen * height);
  for (const auto& part : {falling, night}) part->alpha(strength);
  addChildren(falling, night);
}

void Studio::bare(bool v) {
  constexpr double SECONDS = 0.3;
  if (look_.up || look_.bare == v) return;
  look_.bare = v;
  Stage::current()->clock()->tween(floor_.get(), SECONDS)->alpha(v ? 1 : 0);
}

void Studio::raiseFrom(double height) {
  const double up = look_.up ? DELTA_Y * UPPER_PART * Dimension::stageHeight() : 0;
  if (!look_.up || look_.slide <= 0) return scene_->y(-up);
  scene_->y(-height);
  Stage::current()->clock()->tween(scene_.get(), look_.slide, "easeOut")->y(-up);
}

void Studio::shine(double seconds, const StudioMood& mood) {
  if (!lights_) return;
  dusk_->visible(mood.dusk() > 0);
  dusk_->alpha(mood.dusk());
  lights_->shine(seconds, mood.flash());
  if (!audience_) return;
  const double sinks = 1 - std::min(seconds / SIT_DOWN, 1.0) + BENT * mood.dusk();
  audience_->y(Dimension::stageHeight() + sinks * Audience::tall());
  audience_->jump(seconds / StudioMood::FASTEST, mood.flash());
}

}  // namespace quorbel
