#include "duels/missions/MissionProgressBar.h"

#include <algorithm>

#include "stage/Quad.h"
#include "stage/Stage.h"
#include "stage/Tween.h"
#include "ui/motion/Verdict.h"

namespace quorbel {

namespace {
constexpr const char* PICTURES[] = {"header_progess_bar_border", "header_progress_bar_bg",
                                    "header_progress_bar_fill", "header_progress_bar_blick"};
constexpr double END = 0.06;    // of the fill's width
constexpr double STARS = 0.32;  // a few: the clock stands above them
constexpr std::uint32_t GOLD = 0xFFB70A;
}  // namespace

void MissionProgressBar::build() {
  AbstractProgressBar::build();
  addEventListener(REMOVED_FROM_STAGE, {this, &MissionProgressBar::rest});
}

void MissionProgressBar::prepareComponents() {
  border_ = picture(PICTURES[0]);
  trough_ = picture(PICTURES[1]);
  fill_ = picture(PICTURES[2]);
  highlight_ = picture(PICTURES[3]);
  end_ = picture(PICTURES[2]);
  promised_ = picture(PICTURES[1]);
  promised_->filter(Filter::fill(GOLD));
  promised_->visible(false);
  dividers_ = make<Sprite>();
  fullWidth_ = fill_->width();
}

void MissionProgressBar::addChildren() {
  for (const auto& part : {border_, trough_, promised_, fill_, end_, highlight_}) addChild(part);
  addChild(dividers_);
}

void MissionProgressBar::layout() {
  trough_->place((border_->width() - trough_->width()) / 2, (border_->height() - trough_->height()) / 2);
  fill_->place((border_->width() - fullWidth_) / 2, (border_->height() - fill_->height()) / 2);
  end_->y(fill_->y());
  highlight_->place((border_->width() - highlight_->width()) / 2, trough_->y());
}

void MissionProgressBar::steps(int count) {
  constexpr double WIDTH = 4;
  constexpr int MOST = 12;  // more would hide the bar
  dividers_->removeChildren(true);
  for (int i = 1; i < count && count <= MOST; ++i) {
    const auto divider = make<Quad>(WIDTH, trough_->height());
    divider->place(trough_->x() + trough_->width() * i / count - WIDTH / 2, trough_->y());
    dividers_->addChild(divider);
  }
}

void MissionProgressBar::promise(double next) {
  constexpr double SECONDS = 0.4;
  const double to = std::min(next, 1.0);
  if (to <= resting_ || !stage()) return;
  const auto show = [this, from = resting_](double until) {
    promised_->window({from, 0, until - from, 1});
    promised_->box(trough_->width() * (until - from), trough_->height());
    promised_->place(trough_->x() + trough_->width() * from, trough_->y());
  };
  promised_->visible(true);
  auto grow = Stage::current()->clock()->tween(promised_.get(), SECONDS, "easeOut");
  grow->value([this] { return resting_; }, show, to);
  grow->onComplete = {this, [this] { celebrate(*promised_, STARS); }};
}

void MissionProgressBar::update() {
  elapsed_ = 0;
  addFrameListener({this, &MissionProgressBar::onFrame});
}

void MissionProgressBar::onFrame(double seconds) {
  elapsed_ = std::min(elapsed_ + seconds, duration_);
  draw(resting_ + (progress() - resting_) * elapsed_ / duration_);
  if (elapsed_ < duration_) return;
  if (progress() > resting_) celebrate(*end_, STARS);
  rest();
}

void MissionProgressBar::rest() {
  removeFrameListener({this, &MissionProgressBar::onFrame});
  resting_ = progress();
  promised_->visible(false);
  draw(resting_);
}

void MissionProgressBar::draw(double ratio) {
  const double shown = std::clamp(ratio, 0.0, 1.0);  // the last answer may bring more than was missing
  const double end = std::min(END, shown / 2), height = fill_->ownBounds().height;
  fill_->window({0, 0, shown - end, 1});  // cut, not squeezed
  fill_->box(fullWidth_ * (shown - end), height);
  end_->window({1 - end, 0, end, 1});
  end_->box(fullWidth_ * end, height);
  end_->x(fill_->x() + fill_->width());
}

void MissionProgressBar::reset() {
  progress(0);
  rest();
}

void MissionProgressBar::reinit() {
  const ImagePtr parts[] = {border_, trough_, fill_, highlight_};
  for (std::size_t i = 0; i < 4; ++i) parts[i]->texture(textureNamed(PICTURES[i]));
  end_->texture(fill_->texture());
  promised_->texture(trough_->texture());
}

}  // namespace quorbel
