#include "credits/CreditCounter.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "core/Constants.h"
#include "core/Dimension.h"
#include "core/Game.h"
#include "core/SoundEnum.h"
#include "shop/wallet/EnergyManager.h"
#include "stage/Stage.h"
#include "stage/Tween.h"
#include "ui/layout/TextStyle.h"

namespace quorbel {

namespace {
constexpr double CARD_SCALE = 0.69, CARD_LEFT = 8, CARD_MIDDLE = 45;
constexpr double COUNT_TIME = 2, HURRIED = 0.25;  // seconds
constexpr Rectangle NUMBER{84, 12, 102, 63};
constexpr int MOST_FLY = 12;
constexpr double GAIN_ABOVE = 250;  // the middle of the stage: where popups show what was won
}  // namespace

void CreditCounter::build() {
  card_ = picture("card", CARD_SCALE);
  card_->centrePivot();
  card_->place(CARD_LEFT + card_->width() / 2, CARD_MIDDLE);
  number_ = make<AnimatedCounterTextField>(NUMBER.width, NUMBER.height, "00", styles::NUMBER.font, 64,
                                           Constants::COLOR_LILAC);
  number_->place(NUMBER.x, NUMBER.y);
  number_->needAutoScale = 2;
  number_->bevel(0xD064FF, Constants::COLOR_LILAC, 1);
  number_->glow({0xD0D2D3, 1, 4, 3});
  addChildren(card_, number_);
}

void CreditCounter::shown(int value) {
  number_->currentCount(value);
  unseen_ = 0;
}

int CreditCounter::take(int value, bool isGain) {
  const int more = value - std::max(number_->newCount(), shown());
  number_->newCount(value);
  if (!isOpen_ && isGain) unseen_ += std::max(more, 0);
  return more;
}

void CreditCounter::count(int value, bool isGain) {
  const int more = take(value, isGain);
  if (!isOpen_) return;
  if (fly(isGain ? more : 0)) return awaitFirst();
  if (!awaitsFirst_) number_->start();
}

void CreditCounter::open() {
  isOpen_ = true;
  const int more = number_->newCount() - shown();
  number_->start();
  fly(std::min(more, std::exchange(unseen_, 0)), Flight::SECONDS);
}

void CreditCounter::close() {
  isOpen_ = false;
  number_->stop();
}

void CreditCounter::receive(Point from) {
  if (!holds_) return;
  const int more = unpack();
  const bool flies = isOpen_ && fly(more, 0, from);
  if (flies)
    awaitFirst();
  else
    settle();
}

void CreditCounter::settle() {
  const bool areComing = flight_ && flight_->hurry();
  const int before = shown();
  if (areComing) number_->duration = HURRIED;
  if (holds_) unpack();
  countOn();
  if (areComing || !isOpen_ || before == number_->newCount()) return;
  if (panel_.popupIsOpen()) panel_.rise();
  shown(number_->newCount());
  beat();
  onSettled();
}

int CreditCounter::unpack() {
  holds_ = false;
  return take(EnergyManager::instance().currentFullEnergy(), true);
}

void CreditCounter::awaitFirst() {
  awaitsFirst_ = true;
  number_->stop();
}

void CreditCounter::countOn() {
  awaitsFirst_ = false;
  if (isOpen_) number_->start();
}

bool CreditCounter::fly(int credits, double counted, std::optional<Point> from) {
  number_->duration = COUNT_TIME;
  const bool isGain = credits > 1 || panel_.popupIsOpen();  // the one that time brings is no event
  if (credits < 1 || !isGain) return false;
  if (panel_.popupIsOpen()) panel_.rise();
  const Point shown{Dimension::stageWidth() / 2.0,
                    Dimension::stageHeight() / 2.0 - GAIN_ABOVE * Dimension::relativeScale()};
  flight_ = make<Flight>("credit", from.value_or(shown), *card_, Callback<>{this, &CreditCounter::onLanded});
  flight_->start(landings(credits, counted));
  return true;
}

// Each card lands as the number reaches it, the last one with the last number.
std::vector<double> CreditCounter::landings(int credits, double counted) const {
  constexpr double APART = 0.05;
  std::vector<double> times;
  const int cards = std::min(credits, MOST_FLY);
  for (int i = 0; i < cards; ++i)
    times.push_back(std::max(APART * i, number_->timeUntil(double(i) / std::max(cards - 1, 1)) - counted));
  return times;
}

void CreditCounter::onLanded() {
  if (awaitsFirst_) countOn();
  beat();
}

void CreditCounter::beat() {
  constexpr double SECONDS = 0.2, GROWS = 0.4;
  Game::fxSound().playFx(SoundEnum::POPUP_OPEN, 0.3);
  auto& clock = *Stage::current()->clock();
  clock.removeTweens(card_.get());
  clock.tween(card_.get(), SECONDS)->value(0, 1, [this](double now) {
    card_->scale(CARD_SCALE * (1 + GROWS * std::sin(M_PI * now)));
  });
}

}  // namespace quorbel
