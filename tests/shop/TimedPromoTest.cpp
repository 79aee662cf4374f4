#include "shop/promo/TimedPromoController.h"

#include "core/NavigationNotes.h"
#include "core/ViewRegistry.h"
#include "notes/ShopNotes.h"
#include "shop/PurchaseManager.h"
#include "support/StageTest.h"

namespace quorbel {

namespace {
constexpr int HOUR = 3600 * 1000;

// Sees the badge and the popup as the screens do.
struct Watcher : Core {
  std::string log;
  void build() override {
    listen([this](const TimedPromoViewNote& note) {
      constexpr const char* WORDS[] = {"content ", "show ", "gone "};
      const int action = note.action;
      log += WORDS[action];
      if (action == TimedPromoViewNote::ACTION_INIT)
        TimersPool::inst().getTimer(1).add({this, &Watcher::look});
    });
    listen<ShowPopupNote>([this] { log += "popup "; });
  }
  void look() { badge = TimedPromoController::countdown().getTimerAsString(); }
  std::string badge;
  std::string seen() { return std::exchange(log, ""); }
};

}  // namespace

struct TimedPromoTest : StageTest {
  TimedPromoTest() {
    TimedPromoController::forget();
    offer(1000);
  }

  void offer(double expirationDate, int bonusType = BonusEnum::BTcredits) {
    PurchaseManager::forget();
    const Value item =
        Value::Map{{"id", "deal"},     {"type", BonusEnum::PTtimed}, {"bonusType", bonusType},
                   {"isActive", true}, {"local_timer", 48},          {"expiration_date", expirationDate}};
    Store::open("LocalShopSO")->save(Value::Map{{"items", Value::List{item}}});
  }
  // The store has named its prices.
  void check() { promo().checkProductsForTimedPromo(); }
  void away(int hours) {
    Core::sendNotification(AppActivateDeactivateNote(AppActivateDeactivateNote::DEACTIVATE));
    pass(hours * HOUR);
    Core::sendNotification(AppActivateDeactivateNote(AppActivateDeactivateNote::ACTIVATE));
  }
  static PurchasePtr item() { return PurchaseManager::instance().purchasesList().at(0); }
  static std::string left() { return TimedPromoController::countdown().getTimerAsString(); }

  std::shared_ptr<Watcher> watcher = make<Watcher>();
  static TimedPromoController& promo() { return TimedPromoController::inst(); }
};

TEST_F(TimedPromoTest, ItRunsOnceForItsHoursWhetherTheGameRunsOrNot) {
  ViewRegistry::currentScreen = "MapScreen";
  check();
  EXPECT_EQ(watcher->seen(), "content show ");
  EXPECT_EQ(left(), "48:00:00");
  promo().showPopup();
  promo().showPopup();
  EXPECT_EQ(watcher->seen(), "popup ") << "it offers itself once";
  frames(10.1);
  EXPECT_EQ(left(), "47:59:50");
  EXPECT_EQ(watcher->badge, left());

  away(40);
  EXPECT_EQ(left(), "07:59:50");
  EXPECT_EQ(watcher->badge, left()) << "at once";
  away(0);
  TimedPromoController::forget();  // the game starts again
  promo();
  EXPECT_EQ(left(), "07:59:50");
  EXPECT_EQ(watcher->seen(), "content show ");
  check();
  EXPECT_TRUE(promo().isPromoActive(item()));
  promo().showPopup();
  EXPECT_EQ(watcher->seen(), "content ");

  away(8);
  EXPECT_EQ(watcher->seen(), "gone ");
  offer(1000);
  bool isOnSale = true;
  PurchaseManager::instance().updateshop({watcher.get(), [&] { isOnSale = item()->isActive; }});
  pass(0);
  pass(0);
  EXPECT_FALSE(isOnSale || promo().isPromoActive(item())) << "the shop leaves it out";
  offer(2000);
  check();
  EXPECT_TRUE(promo().isPromoActive(item())) << "the next one";
}

TEST_F(TimedPromoTest, TheLargerGaugeIsOfferedUntilThePlayerHasIt) {
  offer(1000, BonusEnum::BTpermExtension);
  check();
  frames(2);
  EXPECT_TRUE(promo().isPromoActive(item()));
  PurchaseManager::instance().setPermExtensionValue(10);
  frames(2);
  EXPECT_FALSE(promo().isPromoActive(item())) << "he has just bought it";
  offer(2000, BonusEnum::BTpermExtension);
  watcher->seen();
  check();
  promo().showPopup();
  EXPECT_EQ(watcher->seen(), "") << "nobody pays for it twice";
}

}  // namespace quorbel
