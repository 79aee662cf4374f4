#include "credits/gift/GiftBox.h"

#include <algorithm>
#include <cmath>

#include "stage/Stage.h"
#include "stage/Tween.h"

namespace quorbel {

namespace {

// By day.
constexpr struct {
  std::uint32_t paper, silk;
} COLOURS[] = {{0x2FD3E4, 0xFFC2DE},
               {0x86DE4A, 0xFFD64F},
               {0x4BA9F2, 0xFFC2DE},
               {0xB84BFF, 0xFFD64F},
               {0xFFCB3D, 0xFFC2DE}};
constexpr double LID_TOP = 60, BOX_TOP = 84, RIBBON = 30;
constexpr double TREMBLES = 9, TILT = 0.09;                         // a second; radians
constexpr double BURST = 0.5, HIGH = 170, TURN = 0.9, GONE = 0.22;  // seconds, points, radians, seconds

}  // namespace

void GiftBox::build() {
  touchable(false);
  whole_ = make<Sprite>();
  top_ = make<Sprite>();
  box_ = picture("dailyreward_box");
  box_->place((WIDTH - box_->width()) / 2, BOX_TOP);
  ribbon_ = picture("dailyreward_box");  // a strip of the same paper
  const double whole = ribbon_->width(), height = ribbon_->height();
  ribbon_->window({0.5 - RIBBON / 2 / whole, 0, RIBBON / whole, 1});
  ribbon_->box(RIBBON, height);
  ribbon_->place((WIDTH - RIBBON) / 2, BOX_TOP);
  lid_ = picture("dailyreward_lid");
  lid_->y(LID_TOP);
  bow_ = picture("dailyreward_bow");
  bow_->x((WIDTH - bow_->width()) / 2);
  top_->addChildren(lid_, bow_);
  whole_->addChildren(box_, ribbon_, top_);
  addChild(whole_);
}

void GiftBox::close(int day) {
  for (const auto& part : {whole_, top_}) Stage::current()->clock()->removeTweens(part.get());
  const auto& colours = COLOURS[std::clamp(day, 1, int(std::size(COLOURS))) - 1];
  for (const auto& part : {box_, lid_}) part->color(colours.paper);
  for (const auto& part : {ribbon_, bow_}) part->color(colours.silk);
  whole_->pivotX(WIDTH / 2);
  whole_->pivotY(HEIGHT);
  whole_->place(WIDTH / 2, HEIGHT);
  whole_->scale(1);
  whole_->rotation(0);
  whole_->alpha(1);
  top_->pivotX(WIDTH / 2);
  top_->pivotY(BOX_TOP);
  top_->place(WIDTH / 2, BOX_TOP);
  top_->rotation(0);
}

void GiftBox::shiver(double seconds) {
  auto shiver = make<Tween>(whole_.get(), seconds);
  shiver->value([] { return 0.0; },
                [this, seconds](double now) {
                  const double wish = now / seconds;  // ever stronger
                  whole_->rotation(TILT * wish * std::sin(now * TREMBLES * 2 * M_PI));
                  whole_->scaleY(1 - 0.14 * wish * wish);
                },
                seconds);
  Stage::current()->clock()->add(shiver);
}

void GiftBox::open() {
  auto& clock = *Stage::current()->clock();
  clock.removeTweens(whole_.get());
  whole_->rotation(0);
  auto lid = make<Tween>(top_.get(), BURST, "easeOut");
  lid->y(top_->y() - HIGH).rotation(TURN);
  clock.add(lid);
  auto jump = make<Tween>(whole_.get(), GONE, "easeOut");
  jump->scaleX(1.15).scaleY(1.15);
  clock.add(jump);
  auto fade = make<Tween>(whole_.get(), GONE);
  fade->alpha(0).delay(GONE);
  clock.add(fade);
}

}  // namespace quorbel
