/*
 * Lays out the two amounts of a reward side by side and keeps the row within the page. build()
 * makes both groups with addGroup() and then passes the start values through the setters, since
 * show() needs the finished fields. Setting a value only prepares its count;
 * playCounterAnimations() sets both numbers going.
 */
#include "social/results/DefiRewardCounter.h"

#include <algorithm>

#include "core/Constants.h"
#include "ui/layout/DesignPage.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr double DIGIT = 60, HEIGHT = 130, FONT = 120, CROSS = 0.7, CHAIR = 0.85, GAP = 7, APART = 21,
                 WIDEST = DesignPage::WIDTH - 60;
}

void DefiRewardCounter::build() {
  coins_ = addGroup("reward_coins", 1, 0);
  chairs_ = addGroup("reward_chair", CHAIR, APART);
  touchable(false);
  setCoins(startCoins_);
  setChairs(startChairs_);
}

DefiRewardCounter::Counter DefiRewardCounter::addGroup(const char* texture, double size, double gap) {
  auto group = add(make<Row>(), gap);
  auto counter =
      make<AnimatedCounterTextField>(DIGIT, HEIGHT, "0", styles::NUMBER.font, FONT, Constants::COLOR_WHITE);
  counter->hAlign(Align::Right);
  counter->autoScale(true);
  counter->shadow(LETTER_SHADOW);
  group->add(counter);
  group->add(picture("white_cross", CROSS), GAP);
  group->add(picture(texture, size), GAP);
  return counter;
}

void DefiRewardCounter::setCoins(int value) { show(coins_, value); }

void DefiRewardCounter::setChairs(int value) {
  chairs_->parent()->visible(value > 0);
  show(chairs_, value);
}

void DefiRewardCounter::show(const Counter& counter, int value) {
  value = std::max(value, 0);
  counter->stop();
  counter->currentCount(0);
  counter->newCount(value);
  counter->duration = AnimatedCounterTextField::timeFor(value);
  // Each digit gets 60 units, so 333 makes the field 180 wide.
  counter->width(DIGIT * double(std::to_string(value).size()));
  // width() includes the current scale, so the row goes back to full size before it is measured.
  scale(1);
  arrange();
  scale(std::min(1.0, WIDEST / width()));
}

void DefiRewardCounter::playCounterAnimations() {
  coins_->start();
  chairs_->start();
}

}  // namespace quorbel
