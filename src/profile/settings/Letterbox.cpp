#include "profile/settings/Letterbox.h"

#include <algorithm>

#include "stage/Stage.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr double PODIUM = 26, FRAME = 12, FLOOR = 84;  // from below: its foot, the board's frame, the horizon
}

void Letterbox::build() {
  touchable(false);
  addCurtains();
  addFloor();
  addBox();
}

void Letterbox::addCurtains() {
  constexpr double HEM = 3;  // behind the floor's edge
  for (const bool right : {false, true}) {
    auto curtain = panel("news_drape");
    curtain->height(height_ - FLOOR + HEM);
    curtain->scaleX(right ? -1 : 1);
    curtain->x(right ? width_ : 0);
    addChild(curtain);
  }
}

void Letterbox::addFloor() {
  constexpr double CORNERS = 0.8;  // those of the frame
  const auto floor = panel("popup_floor", width_, FLOOR - FRAME);
  floor->corners(CORNERS);
  floor->y(height_ - FLOOR);
  addChild(floor);
}

void Letterbox::addBox() {
  constexpr double LARGEST = 1.2, SHARE = 0.37, STANDS = 42, BEAM = 1.1;
  constexpr double ASIDE = 32;  // his flag is on one side
  constexpr std::uint32_t WARM = 0xFFF0DC;
  box_ = picture("news_box");
  const double scale = std::min(LARGEST, SHARE * height_ / box_->height());
  const auto podium = picture("news_podium", scale);
  podium->place(-podium->width() / 2, -podium->height());
  auto beam = picture("studio_beam");
  beam->color(WARM);
  beam->box(BEAM * podium->width(), height_ - PODIUM);
  beam->x((width_ - beam->width()) / 2);
  box_->scale(scale);
  box_->centrePivot();
  box_->place(ASIDE * scale, podium->y() + STANDS * scale - box_->height() / 2);
  tall_ = podium->height() - STANDS * scale + box_->height();
  jump_->addJumper(box_);
  place_->place(width_ / 2, height_ - PODIUM);
  place_->addChildren(podium, box_);
  addChildren(beam, place_);
  addSpeech(place_->y() - tall_);
}

void Letterbox::standBelow(double messages) {
  constexpr double AIR = 24, SMALLEST = 0.4, SECONDS = 0.25;
  const double room = (place_->y() - messages - AIR) / tall_;
  auto& clock = *Stage::current()->clock();
  clock.removeTweens(place_.get());
  clock.tween(place_.get(), SECONDS, "easeOut")->scale(room < SMALLEST ? 0 : std::min(room, 1.0));
}

void Letterbox::addSpeech(double below) {
  constexpr double EDGE = 24, HEIGHT = 110;
  constexpr double RIM = 11, ABOVE = 9;  // the paper's lower rim; what is free above him
  paper_ = panel("rect_white");
  paper_->height(HEIGHT);
  const auto tail = picture("news_tail");
  tail->place(-tail->width() / 2, HEIGHT - RIM);
  words_ = words("", styles::CAPTION, width_ - 2 * EDGE, HEIGHT - RIM);
  words_->x(-words_->width() / 2);
  speech_->addChildren(paper_, tail, words_);
  speech_->place(width_ / 2, below - HEIGHT - ABOVE);
  addChild(speech_);
}

void Letterbox::say(const std::string& text) {
  constexpr double LANDED = 0.45, SECONDS = 0.2, BESIDE = 28;
  words_->text(text);
  paper_->width(words_->textBounds().width + 2 * BESIDE);
  paper_->x(-paper_->width() / 2);
  jump_->start();
  auto& clock = *Stage::current()->clock();
  clock.removeTweens(speech_.get());
  speech_->alpha(0);
  auto speak = clock.tween(speech_.get(), SECONDS);
  speak->alpha(1);
  speak->delay(LANDED);
}

}  // namespace quorbel
