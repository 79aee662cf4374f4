#include "credits/MoreQuestionsPopup.h"

#include "core/Constants.h"
#include "credits/EnergyManager.h"

namespace quorbel {

namespace {
constexpr Point BOX{473, 240};
constexpr double TICKER_SCALE = 0.8;
}  // namespace

void MoreQuestionsPopup::prepareComponents() {
  CommonAdvancedPopup::prepareComponents();
  _bg->width(Constants::POPUP_BIG_SIZE.x);
  _bg->height(Constants::POPUP_BIG_SIZE.y);
  iconTextureName("icon_chair");
  _border->width(BOX.x);
  _border->height(BOX.y);
  _icon->scale(0.9);
  caption_ =
      make<TextField>(BOX.x, 34, "Prochaine question dans :", captionFont_, 26, Constants::COLOR_LILAC);
  ticker_ = make<Ticker>();
  ticker_->scale(TICKER_SCALE);
  seconds_ = make<Timer>(1000, 0);
  seconds_->onTimer = {this, &MoreQuestionsPopup::updateCountdown};
}

void MoreQuestionsPopup::addChildren() {
  CommonAdvancedPopup::addChildren();
  _item->addChild(caption_);
  _item->addChild(ticker_);
}

void MoreQuestionsPopup::layout() {
  CommonAdvancedPopup::layout();
  centreOnFrame(*caption_);
  caption_->y(_border->y() + _border->height() + 6);
  centreOnFrame(*ticker_);
  ticker_->y(caption_->y() + caption_->height() + 2);
}

double MoreQuestionsPopup::roomTop() const { return ticker_->y() + ticker_->height(); }
double MoreQuestionsPopup::roomBottom() const { return _bg->y() + _bg->height(); }

void MoreQuestionsPopup::appear() {
  CommonAdvancedPopup::appear();
  const bool recharging = EnergyManager::instance().isRecharging();
  ticker_->animated(recharging);
  if (!recharging) return ticker_->text("0:00");
  updateCountdown();
  seconds_->start();
}

void MoreQuestionsPopup::hide() {
  seconds_->stop();
  CommonAdvancedPopup::hide();
}

void MoreQuestionsPopup::updateCountdown() { ticker_->text(EnergyManager::instance().getTimeToNextPoint()); }

}  // namespace quorbel
