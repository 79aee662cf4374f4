#include "shop/promo/TimedPromotionView.h"

#include "core/Constants.h"
#include "core/Dimension.h"
#include "core/NavigationNotes.h"
#include "notes/ShopNotes.h"
#include "shop/promo/PromoBuyPopup.h"
#include "shop/promo/TimedPromoController.h"
#include "stage/Stage.h"
#include "ui/layout/TextStyle.h"

namespace quorbel {

namespace {
constexpr double ICON = 60, ICON_LEFT = 13, EDGE = 12, TIME = 0.8, SMALL = 0.1;
}

void TimedPromotionView::initializeContent() {
  const auto plate = make<BaseButton>(true);
  plate->name("Offre spéciale");
  const auto background = picture("shop_promo_rect_pink");
  const double width = background->width(), height = background->height();
  icon_ = make<SmallBonusIcon>(ICON);
  icon_->place(ICON_LEFT, (height - ICON) / 2 - 3);
  time_ = make<SimpleTextView>(textureNamed("shop_timer_bg_pink_small"), "00:00:00", styles::BUTTON.font, 22,
                               Constants::COLOR_WHITE);
  time_->place(width - EDGE - time_->width(), (height - time_->height()) / 2 - 3);
  plate->addChildren(background, time_, icon_);
  body_ = make<Sprite>();
  body_->addChild(plate);
  body_->pivotX(width / 2);
  body_->pivotY(height / 2);
  body_->place(width / 2, height / 2);
  const auto open = [this] {
    if (item_)
      sendNotification(ShowPopupNote(PromoBuyPopup::NAME,
                                     {PromoBuyPopup::PURCHASE(item_), PromoBuyPopup::NOT_FOR_SCREEN(true)}));
  };
  plate->addEventListener(BaseButton::CLICK, {this, open});
  asset()->addChild(body_);
  asset()->scale(Dimension::relativeScale());
  asset()->visible(false);
  everySecond_.add({this, &TimedPromotionView::update});
}

void TimedPromotionView::init(const Params& data) {
  const auto item = data.get(TimedPromoViewNote::PURCHASE_VO);
  if (!item || item == item_) return;
  item_ = item;
  icon_->protuctVO(item);
}

void TimedPromotionView::update() { time_->text(TimedPromoController::countdown().getTimerAsString()); }

void TimedPromotionView::scaleTo(double scale, const char* easing, Callback<> done) {
  if (tween_) tween_->cancel();
  tween_ = Stage::current()->clock()->tween(body_.get(), TIME, easing);
  tween_->scale(scale);
  tween_->onComplete = std::move(done);
}

void TimedPromotionView::show() {
  shown_ = true;
  const auto hidden = std::exchange(hidden_, {});  // it was still leaving
  update();
  asset()->visible(true);
  body_->scale(SMALL);
  scaleTo(1, Constants::TRANSITION_LIGHT_EASY_OUT_BACK, nullptr);
  hidden();
}

void TimedPromotionView::hide(bool force, Callback<> hidden) {
  shown_ = false;
  hidden_ = std::move(hidden);
  if (!force && asset()->stage()) return scaleTo(SMALL, "easeInBack", {this, &TimedPromotionView::onHidden});
  if (tween_) tween_->cancel();
  onHidden();
}

void TimedPromotionView::onHidden() {
  asset()->visible(false);
  asset()->removeFromParent();
  const auto hidden = std::exchange(hidden_, {});
  hidden();
}

}  // namespace quorbel
