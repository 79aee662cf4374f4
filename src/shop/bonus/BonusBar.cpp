/*
 * Lines up bonus icons and animates them in and out through one AnimationPool. setup() builds the
 * row, and appear() and hide() both go through run(). The flag leaving_ tells onComplete() which
 * of them has ended: after hiding, the icons leave the bar; after appearing, COMPLETE is passed on
 * to the bar's listeners.
 */
#include "shop/bonus/BonusBar.h"

#include "server/BonusEnum.h"
#include "shop/PurchaseManager.h"

namespace quorbel {

namespace {

constexpr double GAP = 11, SMALL = 0.01;

// Prefers the item that is on sale. A duel bonus that is not sold still gets an item if the player
// holds one, so that he can use it. For the rest the answer is null, and setup() leaves them out.
PurchasePtr itemOf(int bonusType) {
  const auto& shop = PurchaseManager::instance();
  if (const auto sold = shop.getPurchaseByType(bonusType, BonusEnum::BGbonus)) return sold;
  const bool isDuelBonus =
      bonusType == BonusEnum::BTthemeChoose || bonusType == BonusEnum::BTplayAfterChampion;
  if (!isDuelBonus || shop.getBonuseValue(bonusType) <= 0) return nullptr;
  return PurchaseVO::getFromObject(Value::Map{{"group", BonusEnum::BGbonus}, {"bonusType", bonusType}});
}

}  // namespace

void BonusBar::build() {
  pool_ = make<AnimationPool>(sharedOf<Sprite>(this));
  pool_->addEventListener(AnimationPool::COMPLETE, {this, &BonusBar::onComplete});
}

void BonusBar::setup(const std::optional<std::vector<int>>& types) {
  destroy();
  double left = 0;
  for (const int type :
       types.value_or(std::vector{BonusEnum::BTthemeChoose, BonusEnum::BTplayAfterChampion})) {
    const auto item = itemOf(type);
    // A bonus that is left out makes no hole, because `left` grows only for icons that are made.
    // With a SIZE of 100 they stand at 0, 111 and 222.
    if (!item) continue;
    const auto icon = make<BonusDefiIconWithStar>(item);
    icon->x(left);
    left += BonusDefiIconWithStar::SIZE + GAP;
    icons_.push_back(icon);
  }
}

void BonusBar::run(double delay, double from, double to, const char* easing) {
  // Icons stay disabled after the run too, until enabled() or setEnable() turns them on.
  enabled(false);
  pool_->clear();
  pool_->startScale = from;
  pool_->endScale = to;
  pool_->transitions = easing;
  for (const auto& icon : icons_) pool_->unshift(icon);
  // With no icons the pool is not started, so nobody should wait for COMPLETE from an empty bar.
  if (!icons_.empty()) pool_->start(delay);
}

void BonusBar::appear(double delay) {
  leaving_ = false;
  run(delay, SMALL, 1, "lightEasyOutBack");
}

void BonusBar::hide(double delay) {
  leaving_ = true;
  for (const auto& icon : icons_) setEnable(false, icon->bonusType());
  run(delay, 1, SMALL, "easeInBack");
}

void BonusBar::onComplete() {
  // The icons stay in icons_ until destroy(), so they can still be asked for their type or
  // updated.
  if (leaving_) return removeChildren();
  dispatchEvent(AnimationPool::COMPLETE);
}

void BonusBar::enabled(bool v) {
  for (const auto& icon : icons_) icon->enabled(v);
}

void BonusBar::setEnable(bool value, int bonusType) {
  for (const auto& icon : icons_)
    if (icon->bonusType() == bonusType) icon->enabled(value);
  setTouchable(value, bonusType);
}

void BonusBar::setTouchable(bool value, int bonusType) {
  for (const auto& icon : icons_) {
    if (icon->bonusType() != bonusType) continue;
    icon->touchable(value);
    icon->isGrey(!value);
  }
}

// Works out the place from the order of the icons, because an icon may be shrunk to SMALL while it
// is animated. With a SIZE of 100 the second one gives 111, 0, 100, 100 before the bar's matrix is
// applied. A type that is not in the bar gives no rectangle.
std::optional<Rectangle> BonusBar::getItemBounds(int bonusType) const {
  constexpr double SIZE = BonusDefiIconWithStar::SIZE;
  double left = 0;  // where it stands once it has come in
  for (const auto& icon : icons_) {
    if (icon->bonusType() == bonusType) return matrixTo(nullptr).bounds({left, 0, SIZE, SIZE});
    left += SIZE + GAP;
  }
  return std::nullopt;
}

void BonusBar::update() {
  for (const auto& icon : icons_) icon->updateCount();
}

void BonusBar::destroy() {
  // The pool is cleared before the icons it animates are removed.
  pool_->clear();
  for (const auto& icon : icons_) icon->removeFromParent(true);
  icons_.clear();
}

}  // namespace quorbel
