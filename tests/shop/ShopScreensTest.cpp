#include "backend/Backend.h"
#include "notes/ShopNotes.h"
#include "shop/PurchaseManager.h"
#include "shop/buy/ShopBuyPopup.h"
#include "shop/popup/ShopPopup.h"
#include "support/ScriptedAdverts.h"
#include "ui/UiTest.h"

namespace quorbel {

namespace {

class ShopScreensTest : public UiTest {
 protected:
  ShopScreensTest() : UiTest(640, 1136, {"bonusgfx_p1", "labels_ui2", "shoplistitems"}) {}
  static PurchaseManager& shop() { return PurchaseManager::instance(); }
  bool isShown(const std::string& name) const { return touchPointOf(*stage_, name).has_value(); }
};

TEST_F(ShopScreensTest, WhatIsNotSoldAnyMoreLeavesItsTabAtOnce) {
  const auto popup = make<ShopPopup>();
  show(popup);
  frames(0.9);
  popup->hide();  // while it asks for the catalogue
  frames(1);
  EXPECT_FALSE(shown(*popup));
  show(popup);
  frames(3);
  EXPECT_TRUE(isShown("6 Crédits Question"));  // without deals it opens the credits
  press("BONUS");
  frames(0.1);
  press("QUESTIONS");  // too early: the rows are still coming in
  frames(2);
  const std::string larger = "Jauge de Question Ultime", honour = "À vous l'honneur";
  EXPECT_TRUE(isShown(larger) && isShown(honour));
  EXPECT_FALSE(isShown("SOS Jeton") || isShown("Passer au monde suivant"));

  shop().addLocal(shop().getPurchaseByType(BonusEnum::BTpermExtension));
  frames(0.1);
  EXPECT_FALSE(isShown(larger));
  EXPECT_TRUE(isShown(honour));
  press("QUESTIONS");
  frames(2);
  press("BONUS");
  frames(2);
  EXPECT_FALSE(isShown(larger));
}

TEST_F(ShopScreensTest, ATouchBesideTheOfferLetsTheCountdownGoOnOnce) {
  struct Question : Core {
    int goesOn = 0;
    void build() override {
      listen([this](const PauseGameForTokensPurchaseNote& note) {
        goesOn += note.state == PauseGameForTokensPurchaseNote::CONTINUE;
      });
    }
  };
  const auto question = make<Question>();
  const auto popup = make<ShopBuyPopup>();
  const auto credits = shop().getCreditsWithMinCount();
  for (const bool isInGame : {false, true}) {
    popup->data({ShopBuyPopup::PURCHASE(credits), ShopBuyPopup::IS_IN_GAME(isInGame)});
    show(popup);
    frames(1);
    const Point price = touchPointOf(*stage_, credits->price).value();
    finger(Kind::TouchBegan, 320, 300);
    finger(Kind::TouchEnded, price.x, price.y);  // ends on the button, but didn't begin there
    EXPECT_EQ(question->goesOn, 0);
    tap(320, 300);
    tap(320, 300);
    EXPECT_EQ(question->goesOn, isInGame ? 1 : 0);
    popup->hide();
    frames(1);
  }
}

TEST_F(ShopScreensTest, AnAdvertPaysForOneToken) {
  Backend server(data_ + "/backend.db");
  Config::init({server.address(), 0});
  auto& adverts = ScriptedAdverts::install();
  const auto popup = make<ShopBuyPopup>();
  const auto open = [&] {
    popup->data({ShopBuyPopup::PURCHASE(shop().getPurchaseByType(BonusEnum::BTsosJeton))});
    show(popup);
    for (int i = 0; i < 100 && !isShown("Visionner une publicité"); ++i) frames(0.1);
  };
  const auto tokens = [] { return shop().getBonuseValue(BonusEnum::BTsosJeton); };
  open();
  press("Visionner une publicité");
  press("Fermer");
  adverts.answer(true);  // too late
  frames(1);
  EXPECT_EQ(adverts.shown, 0);
  EXPECT_EQ(tokens(), 0);
  open();
  const Point button = touchPointOf(*stage_, "Visionner une publicité").value();
  for (int i = 0; i < 2; ++i) tap(button.x, button.y);
  frames(1);
  EXPECT_EQ(adverts.shown, 1);
  EXPECT_EQ(tokens(), 1);
  EXPECT_FALSE(shown(*popup));
}

}  // namespace

}  // namespace quorbel
