/*
 * Shows and hides the badge of a timed promotion as notes ask. The first init note makes the view
 * and later ones fill it anew. Showing goes through the tutorial's queue, and hiding can also
 * discard the view, after which another init note is needed before the badge can appear.
 */
#include "app/PromoBadge.h"

#include "core/Dimension.h"
#include "core/TimersPool.h"
#include "notes/ShopNotes.h"
#include "shop/promo/TimedPromoController.h"
#include "stage/Stage.h"
#include "stage/Tween.h"
#include "tutorial/Tutorial.h"

namespace quorbel {

void PromoBadge::initializeContent() { listen(&PromoBadge::onNote); }

void PromoBadge::onNote(const TimedPromoViewNote& note) {
  if (note.action == TimedPromoViewNote::ACTION_INIT) {
    if (!_timedPromoView) _timedPromoView = make<TimedPromotionView>(TimersPool::inst().getTimer(1));
    _timedPromoView->init(note.params);
  } else if (note.action == TimedPromoViewNote::ACTION_SHOW) {
    show(note.params.get(TimedPromoViewNote::NEXT));
  } else {
    hide(note.params.get(TimedPromoViewNote::FORCE), note.params.get(TimedPromoViewNote::DISPOSE));
  }
}

void PromoBadge::show(const Callback<>& next) {
  // When no popup may come now, next is called at once, so that whatever waits behind this one
  // goes on.
  if (!Tutorial::conditions().canCheckAdditionalPopups()) return next();
  Tutorial::instance().pushCallback(this, [this, next] {  // it may begin while the guide speaks
    appear();
    TimedPromoController::inst().showPopup(next);
  });
}

void PromoBadge::appear() {
  // The view may have been discarded while the callback waited in the tutorial's queue.
  if (!_timedPromoView) return;
  asset()->addChild(_timedPromoView->asset());
  if (_timedPromoView->isShown()) return;
  _timedPromoView->asset()->place(10 * Dimension::relativeScale(), 110 * Dimension::relativeScale());
  _timedPromoView->show();
}

void PromoBadge::veil(bool v) {
  constexpr double FADE = 0.2;  // seconds
  const auto& clock = Stage::current()->clock();
  // Without this, a quick change of mind would leave two tweens pulling the alpha towards 0 and 1.
  clock->removeTweens(asset().get());
  clock->tween(asset().get(), FADE)->alpha(v ? 0 : 1);
}

void PromoBadge::hide(bool force, bool forget) {
  if (!_timedPromoView) return;
  // Looks at the view again when it runs, since another hide may have discarded it by then.
  const auto hidden = [this, forget] {
    if (!forget || !_timedPromoView) return;
    _timedPromoView->dispose();
    _timedPromoView = nullptr;
  };
  _timedPromoView->hide(force, {this, hidden});
}

}  // namespace quorbel
