/*
 * Plays the scenes of a gift box made of nested groups: top_, with lid and bow, sits inside
 * whole_, so that both tremble and fall as one. close() puts the box back to its start, and
 * shiver(), open() and sink() run tweens on the stage's clock. open() takes top_ out of whole_ to
 * let the lid fly by itself; drop() is the fall that open() and sink() share.
 */
#include "ui/GiftBox.h"

#include <algorithm>
#include <cmath>

#include "stage/Stage.h"
#include "stage/Tween.h"

namespace quorbel {

namespace {

// By day, as in the strip.
constexpr std::uint32_t PINK = 0xFF4C9C, GOLD = 0xFFD447;
constexpr struct {
  std::uint32_t box, lid, silk;
} COLOURS[] = {{0x02A2B3, 0x36D8E8, PINK},
               {0x44AE24, 0x8CE24C, GOLD},
               {0x2279C6, 0x4FACF2, PINK},
               {0x9519E8, 0xC25CFF, GOLD},
               {0xFFB428, 0xFFDE62, PINK}};
constexpr double LID_TOP = 60, BOX_TOP = 84;
constexpr double TREMBLES = 9, TILT = 0.09;                        // a second; radians
constexpr double BURST = 0.7, HIGH = 520, ASIDE = 60, TURN = 0.9;  // seconds, points, points, radians
constexpr double DEEP = 230, SINKS = 0.2;                          // points, seconds
constexpr double GLOW = 1.5, LIGHT = 0.6, FADES = 0.4;

}  // namespace

void GiftBox::build() {
  touchable(false);
  whole_ = make<Sprite>();
  top_ = make<Sprite>();
  box_ = picture("present_box");
  box_->place((WIDTH - box_->width()) / 2, BOX_TOP);
  ribbon_ = picture("present_ribbon");
  ribbon_->place((WIDTH - ribbon_->width()) / 2, BOX_TOP);
  lid_ = picture("present_lid");
  lid_->y(LID_TOP);
  bow_ = picture("present_bow");
  bow_->x((WIDTH - bow_->width()) / 2);
  top_->addChildren(lid_, bow_);
  whole_->addChildren(box_, ribbon_, top_);
  light_ = picture("soft_disc");
  light_->color(GOLD);
  light_->centrePivot();
  light_->scale(GLOW * HEIGHT / light_->height());
  light_->place(WIDTH / 2, HEIGHT * 0.55);
  addChildren(light_, whole_);
}

void GiftBox::close(int day) {
  // A tween left over from an earlier scene would go on moving the parts after the reset.
  for (const auto& part : {whole_, top_}) Stage::current()->clock()->removeTweens(part.get());
  // Day 3 reads COLOURS[2]; a day outside the range takes the nearest one, so 0 looks like day 1
  // and 9 like day 5.
  const auto& colours = COLOURS[std::clamp(day, 1, int(std::size(COLOURS))) - 1];
  box_->color(colours.box);
  lid_->color(colours.lid);
  for (const auto& part : {ribbon_, bow_}) part->color(colours.silk);
  // With the pivot in the middle of the lower edge, the box tilts and squashes on its base.
  whole_->pivotX(WIDTH / 2);
  whole_->pivotY(HEIGHT);
  whole_->place(WIDTH / 2, HEIGHT);
  whole_->scale(1);
  whole_->rotation(0);
  whole_->visible(true);
  light_->alpha(LIGHT);
  // An earlier open() may have moved the lid out of the box.
  whole_->addChild(top_);
  top_->pivotX(WIDTH / 2);
  top_->pivotY(BOX_TOP);
  top_->place(WIDTH / 2, BOX_TOP);
  top_->rotation(0);
}

void GiftBox::shiver(double seconds) {
  auto shiver = Stage::current()->clock()->tween(whole_.get(), seconds);
  shiver->value(0, seconds, [this, seconds](double now) {
    const double wish = now / seconds;  // ever stronger
    // Halfway through, the tilt swings within 0.045 radians and the height is down to 0.965; at
    // the end these are 0.09 and 0.86.
    whole_->rotation(TILT * wish * std::sin(now * TREMBLES * 2 * M_PI));
    whole_->scaleY(1 - 0.14 * wish * wish);
  });
}

void GiftBox::open(double stays) {
  auto& clock = *Stage::current()->clock();
  drop(stays);
  // close() gave whole_ a position equal to its pivot, so top_ keeps its coordinates under the new
  // parent without a jump sideways.
  addChild(top_);  // it flies on when the box drops
  clock.tween(top_.get(), BURST)->moveTo(top_->x() + ASIDE, top_->y() - HIGH).rotation(TURN);
}

void GiftBox::sink() { drop(0); }

void GiftBox::drop(double after) {
  auto& clock = *Stage::current()->clock();
  // A shiver still running would keep setting the rotation and the height during the fall.
  clock.removeTweens(whole_.get());
  whole_->rotation(0);
  auto fall = clock.tween(whole_.get(), SINKS, "easeIn");
  fall->delay(after);
  fall->y(HEIGHT + DEEP).scale(1);
  fall->onComplete = {this, [this] { whole_->visible(false); }};
  auto fade = clock.tween(light_.get(), FADES);
  fade->delay(after);
  fade->alpha(0);
}

}  // namespace quorbel
