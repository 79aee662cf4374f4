/*
 * Plays popups on a stage and asks at chosen moments whether they are there, what can be seen of
 * them and what they reported. show() puts a popup up and listens for its CLOSE event, frames()
 * lets time pass, and heard() takes the log. Coming and leaving take time, so the waits end
 * shortly before or after a change. Popups that share the stage also decide what is seen of each
 * other.
 */
#include "UiTest.h"
#include "core/SOEnum.h"
#include "device/OpenAddress.h"
#include "device/Store.h"
#include "ui/layout/Message.h"
#include "ui/popups/ActivatePopup.h"
#include "ui/popups/BottomPopup.h"
#include "ui/popups/CommonMultiPagesPopup.h"
#include "ui/popups/FastLoadingPopup.h"
#include "ui/popups/FastSuccessPopup.h"
#include "ui/popups/RatePopup.h"

using namespace quorbel;

namespace {

using PopupTest = UiTest;

TEST_F(PopupTest, AMessageLeavesByItselfAndClosesOnce) {
  auto popup = make<FastSuccessPopup>();
  popup->data({FastPopup::TEXT("Succès")});
  show(popup);
  // 0.8 seconds of entry and 1.4 of standing: at 2.2 it is still there, and by 2.7 it has left by
  // itself.
  frames(0.8 + 1.4);
  EXPECT_TRUE(shown(*popup));
  frames(0.5);
  EXPECT_FALSE(shown(*popup));
  EXPECT_EQ(heard(), Words{"close"});

  // Hidden a second after its entry, then shown again: the whole time counts anew.
  show(popup);
  frames(1.8);
  popup->hide();
  frames(0.4);
  show(popup);
  // A timer left over from the showing before would have had 0.4 seconds to run and would end
  // within this wait.
  frames(2.2);
  EXPECT_TRUE(shown(*popup));
  frames(0.5);
  EXPECT_EQ(heard(), (Words{"close", "close"}));
}

TEST_F(PopupTest, HidingTwiceOrDuringTheEntryClosesOnce) {
  auto popup = make<FastSuccessPopup>();
  show(popup);
  frames(0.2);
  popup->hide();
  frames(0.1);
  popup->hide();
  frames(0.3);
  EXPECT_FALSE(shown(*popup));
  frames(3);
  EXPECT_EQ(heard(), Words{"close"});
}

// A touch right after it has come was meant for what it covers.
TEST_F(PopupTest, WhatIsTouchedWhileItComesInActsOnceItStands) {
  const auto popup = make<RatePopup>();
  show(popup);
  frames(1);
  const auto cross = touchPointOf(*stage_, "Fermer").value();
  popup->hide();
  frames(0.4);
  // A tap at 0.5 seconds is kept: the popup still stands at 0.6 and is gone by 1.2. One at 0.1 is
  // dropped, and the popup is still there at 1.2.
  for (const auto& [seconds, closes] : {std::pair{0.5, true}, {0.1, false}}) {
    show(popup);
    frames(seconds);
    tap(cross.x, cross.y);
    frames(0.1);
    EXPECT_TRUE(shown(*popup)) << seconds;
    frames(1.1 - seconds);
    EXPECT_EQ(shown(*popup), !closes) << seconds;
  }
}

TEST_F(PopupTest, LoadingStaysUntilItIsHidden) {
  auto popup = make<FastLoadingPopup>();
  show(popup);
  frames(10);
  EXPECT_TRUE(shown(*popup));
  popup->hide();
  frames(0.4);
  EXPECT_EQ(heard(), Words{"close"});
}

TEST_F(PopupTest, WhatNobodyAskedForLoadsUnseenUntilThePlayerTouchesOrItTakesLong) {
  auto popup = make<FastLoadingPopup>();
  const auto isSeen = [&] { return popup->asset()->childAt(1)->visible(); };
  // Unseen at 1.5 seconds, it appears through a touch or, without one, by 2.1.
  for (const bool touches : {true, false}) {
    popup->data({FastPopup::TEXT("Chargement..."), FastLoadingPopup::UNASKED(true)});
    show(popup);
    frames(1.5);
    EXPECT_TRUE(shown(*popup));
    EXPECT_FALSE(isSeen());
    if (touches)
      tap(320, 100);
    else
      frames(0.6);
    EXPECT_TRUE(isSeen());
    popup->hide();
    frames(0.4);
  }
  popup->data({FastPopup::TEXT("Chargement...")});
  show(popup);
  frame();
  EXPECT_TRUE(isSeen());
}

TEST_F(PopupTest, OneComesBackOnlyOnceTheOneAboveItHasShrunk) {
  const auto below = make<FastLoadingPopup>(), above = make<FastLoadingPopup>();
  for (const auto& popup : {below, above}) {
    show(popup);
    frames(1);
  }
  above->hide();
  frames(0.15);
  // At 0.15 seconds the upper panel is still close to full size and the lower one hidden; by 0.35
  // the lower one is back.
  EXPECT_GT(above->asset()->childAt(1)->scale(), 0.9);
  EXPECT_EQ(below->asset()->childAt(1)->alpha(), 0);
  frames(0.2);
  EXPECT_EQ(below->asset()->childAt(1)->alpha(), 1);
}

TEST_F(PopupTest, OneDimLiesOverTheGameHoweverManyPopups) {
  stage_->addChild(make<Quad>(640, 1136));
  // The lowest byte of the corner pixel, 255 where the quad shows undimmed. An equal value with
  // two popups means that the second adds no darkness.
  const auto light = [this] {
    stage_->draw();
    return int(stage_->picture().pixels()[0] & 0xFF);
  };
  auto below = make<FastLoadingPopup>(), above = make<FastLoadingPopup>();
  show(below);
  frames(1);
  const int dimmed = light();
  EXPECT_LT(dimmed, 200);
  show(above);
  frame();
  EXPECT_EQ(light(), dimmed);
  above->hide();
  frames(0.4);
  EXPECT_EQ(light(), dimmed);
  below->hide();
  frames(0.4);
  EXPECT_EQ(light(), 255);
}

TEST_F(PopupTest, WhatLiesBelowComesAtOnceWhenAllAboveItLeave) {
  const std::shared_ptr<BasePopup> popups[] = {make<FastLoadingPopup>(), make<FastLoadingPopup>(),
                                               make<FastLoadingPopup>()};
  for (const auto& popup : popups) show(popup);
  frames(1);
  EXPECT_EQ(popups[0]->asset()->alpha(), 0);
  popups[2]->hide();
  frames(0.1);
  popups[1]->hide();
  // Looks from 0.2 to 0.65 seconds after the second hide(): the lowest popup must be there early
  // and not vanish again while the others finish leaving.
  for (int i = 0; i < 10; ++i) {
    frames(i == 0 ? 0.2 : 0.05);
    EXPECT_EQ(popups[0]->asset()->alpha(), 1) << i;
  }

  for (const int i : {1, 2}) show(popups[i]);
  frames(1);
  popups[1]->retire();  // it is still there, but of no use any more
  popups[2]->hide();
  frames(0.2);
  EXPECT_EQ(popups[0]->asset()->alpha(), 1);
}

TEST_F(PopupTest, OneThatFollowsAnotherTakesItsPlaceAtOnce) {
  const auto offer = make<FastLoadingPopup>(), waits = make<FastLoadingPopup>();
  const auto news = make<FastSuccessPopup>();
  for (const auto& popup : {offer, waits}) {
    show(popup);
    frames(1);
  }
  waits->hide();
  show(news);
  const auto seen = [](const BasePopup& popup) {
    return popup.asset()->alpha() > 0 && popup.asset()->childAt(1)->visible();
  };
  // Checked frame by frame, since a flash of an older popup or an entry that starts small could be
  // over before a later look.
  for (int i = 0; i < 30; ++i) {
    frame();
    EXPECT_TRUE(seen(*news)) << i;
    EXPECT_FALSE(seen(*waits)) << i;
    EXPECT_FALSE(seen(*offer)) << i;
    EXPECT_NEAR(news->asset()->childAt(1)->scale(), 1, 0.1) << i;  // the panel stays as it was
  }
}

// They are opened together, and the pictures of the lower one are there first.
TEST_F(PopupTest, OfTwoThatComeTogetherTheUpperIsSeenAndThenTheOther) {
  // Holds back the usual appearance so that come() can set it off in a chosen order; the qualified
  // call reaches the base version past the empty override.
  struct Late : FastLoadingPopup {
    void appear() override {}
    void come() { FastLoadingPopup::appear(); }
  };
  const auto lower = make<Late>(), upper = make<Late>();
  for (const auto& popup : {lower, upper}) show(popup);
  for (const auto& popup : {lower, upper}) popup->come();
  frames(1);
  EXPECT_EQ(upper->asset()->alpha(), 1);
  EXPECT_EQ(lower->asset()->alpha(), 0);
  upper->hide();
  frames(1);
  EXPECT_EQ(lower->asset()->alpha(), 1);
}

TEST_F(PopupTest, ATapSendsTheToastAwayOnlyAfterItsCoolDown) {
  const struct {
    double coolDown, tapAt, goneAfterTap;
    bool tapCounts;
  } cases[] = {{2, 1.5, 0.5, false}, {0, 0.3, 0.5, true}};
  // A tap at 1.5 seconds falls within the cool-down of 2, and the toast is still there at 2.0.
  // Without a cool-down, a tap at 0.3 has removed it by 0.8. STAYS counts milliseconds, so the
  // first toast ends by itself during the last wait.
  for (const auto& c : cases) {
    auto toast = make<BottomPopup>();
    toast->data({BottomPopup::TEXT("Badge !"), BottomPopup::COOL_DOWN(c.coolDown), BottomPopup::STAYS(2100)});
    show(toast);
    frames(c.tapAt);
    tap(320, 100);
    frames(c.goneAfterTap);
    EXPECT_EQ(shown(*toast), !c.tapCounts);
    frames(4);
    EXPECT_FALSE(shown(*toast));
  }
}

TEST_F(PopupTest, AnAnnouncementCallsBackOncePerShowing) {
  auto popup = make<ActivatePopup>();
  for (double delay : {500, 2000}) {
    popup->data({ActivatePopup::ICON_TEXTURE_NAME("icon_tick"),
                 ActivatePopup::LABEL_TEXTURE_NAME("label_rating"), ActivatePopup::STAYS(delay),
                 ActivatePopup::CLOSE_CALLBACK(listener_->notes<>("closed"))});
    show(popup);
    // For 500 milliseconds this looks at 1.2 seconds, just before the end at 1.3, and then again
    // at 1.8.
    frames(0.8 + delay / 1000 - 0.1);
    EXPECT_TRUE(shown(*popup));
    frames(0.6);
    EXPECT_FALSE(shown(*popup));
    // One entry alone: this popup tells of its end through the callback, and the CLOSE listener of
    // show() adds nothing.
    EXPECT_EQ(heard(), Words{"closed"});
  }
  show(popup);
  frames(1);
  // The delay is still 2000, so without the tap it would stand until about 2.8 seconds.
  tap(20, 20);
  frames(0.4);
  EXPECT_FALSE(shown(*popup));
}

class Pages : public CommonMultiPagesPopup {
 public:
  Pages() : CommonMultiPagesPopup("popup_bg_large", "", "cross_fiolet") {}
  void prepareComponents() override {
    CommonMultiPagesPopup::prepareComponents();
    for (int i = 0; i < 3; ++i) {
      addPage(make<Sprite>());
      _pages.back()->addChild(make<Quad>(400, 300));
    }
  }
  using CommonMultiPagesPopup::_currentPage, CommonMultiPagesPopup::openPage;
};

TEST_F(PopupTest, ADragTurnsThePageWhenItIsFarOrFastEnough) {
  const struct {
    int page;
    double from, to, seconds;
    int ends;
  } cases[] = {{0, 340, 300, 1, 0},   {0, 360, 300, 1, 1},   {0, 460, 400, 0.1, 1}, {0, 460, 400, 1, 0},
               {0, 300, 400, 0.1, 0}, {2, 400, 300, 0.1, 2}, {1, 300, 400, 1, 0}};
  auto popup = make<Pages>();
  show(popup);
  frames(1);
  // A slow drag of 60 turns the page from 360 to 300 but not from 460 to 400, so the place where
  // the finger lifts counts as well as the distance; in 0.1 seconds the second one turns it too. A
  // slow 40 is too short. Dragging past the first or last page leads nowhere.
  for (const auto& c : cases) {
    popup->openPage(c.page);
    finger(Kind::TouchBegan, c.from, 600);
    frames(c.seconds);
    finger(Kind::TouchMoved, c.to, 600);
    finger(Kind::TouchEnded, c.to, 600);
    frames(0.4);
    EXPECT_EQ(popup->_currentPage, c.ends)
        << c.page << ": " << c.from << " to " << c.to << " in " << c.seconds;
  }
}

TEST_F(PopupTest, AMessageLeadsWithItsFirstSentence) {
  const struct {
    const char *text, *leading, *more;
  } cases[] = {{"C'est plein.\n\nJouez ! Vite !", "C'est plein.", "Jouez ! Vite !"},
               {"Est-ce la\nversion 1.3\u00A0? Oui.", "Est-ce la\nversion 1.3\u00A0?", "Oui."},
               {"Jouez encore !", "Jouez encore !", ""},
               {"sans signe", "sans signe", ""},
               {"", "", ""}};
  const auto message = make<Message>(styles::TEXT, 400);
  const auto part = [&](int i) { return std::dynamic_pointer_cast<TextField>(message->childAt(i)); };
  // The break between the sentences is dropped, one inside the first is kept. The dot in 1.3 ends
  // nothing, and the no-break space before the question mark stays with its sentence. A text
  // without an end sign leads as a whole, and an empty second field is hidden.
  for (const auto& c : cases) {
    message->text(c.text);
    EXPECT_EQ(part(0)->text(), c.leading);
    EXPECT_EQ(part(1)->text(), c.more);
    EXPECT_EQ(part(1)->visible(), *c.more != 0) << c.text;
  }
}

TEST_F(PopupTest, OnlyFourOrFiveStarsAreRemembered) {
  std::vector<std::string> opened;
  recordAddresses(&opened);
  // The refusal comes first, since the stored flag outlives a popup and nothing here clears it.
  for (const char* answer : {"Plus tard", "4 ou 5 étoiles"}) {
    auto popup = make<RatePopup>();
    show(popup);
    frames(1);
    press(answer);
    frames(0.4);
    EXPECT_EQ(heard(), Words{"close"});
    EXPECT_EQ(Store::open(SOEnum::RATE_SO_NAME)->get(SOEnum::RATE_SO_NAME).boolean(), answer[0] == '4');
  }
  // The recorder was given a pointer to the local list and must let go before the list is
  // destroyed.
  recordAddresses(nullptr);
}

}  // namespace
