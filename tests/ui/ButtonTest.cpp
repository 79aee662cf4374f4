#include "UiTest.h"
#include "ui/buttons/AnswerButton.h"
#include "ui/buttons/Button.h"
#include "ui/buttons/CustomButton.h"
#include "ui/buttons/ToggleButton.h"

using namespace quorbel;

namespace {

class ButtonTest : public UiTest {
 protected:
  // 200 wide and high, its upper left corner at (100, 100).
  template <class Kind>
  std::shared_ptr<Kind> add(std::shared_ptr<Kind> button, double size = 200) {
    if (size > 0) button->addChild(make<Quad>(size, size));
    button->place(100, 100);
    button->addEventListener(BaseButton::CLICK, listener_->notes<const Event&>("click"));
    stage_->addChild(button);
    return button;
  }
};

TEST_F(ButtonTest, ClicksWhereTheFingerIsLifted) {
  const struct {
    const char* what;
    double size, x, y;  // of the button, and where the finger is lifted
    bool clicks;
  } cases[] = {{"where the edge was before the squash", 200, 297, 297, true},
               {"near the middle", 200, 250, 250, true},
               {"outside", 200, 320, 200, false},
               {"beside a small one", 30, 145, 115, true},
               {"further away", 30, 170, 115, false}};
  for (const auto& c : cases) {
    auto button = add(make<BaseButton>(), c.size);
    finger(Kind::TouchBegan, 100 + c.size / 2, 100 + c.size / 2);
    frames(1);
    finger(Kind::TouchMoved, 400, 400);
    finger(Kind::TouchEnded, c.x, c.y);
    EXPECT_EQ(heard(), c.clicks ? Words{"click"} : Words{}) << c.what;
    frames(1);
    EXPECT_EQ(button->downScale(), 1);
    button->removeFromParent(true);
  }
}

TEST_F(ButtonTest, ASmallOneLeavesItsNeighboursAlone) {
  auto small = add(make<BaseButton>(), 30);
  tap(140, 115);
  EXPECT_EQ(heard(), Words{"click"});
  auto neighbour = make<BaseButton>();
  neighbour->addChild(make<Quad>(100, 100));
  neighbour->place(135, 100);
  neighbour->addEventListener(BaseButton::CLICK, listener_->notes<const Event&>("neighbour"));
  stage_->addChildAt(neighbour, 0);
  frames(1);
  tap(140, 115);
  EXPECT_EQ(heard(), Words{"neighbour"});
  stage_->addChild(make<Quad>(640, 1136));  // a popup's dim layer
  tap(115, 145);
  EXPECT_EQ(heard(), Words{});
}

TEST_F(ButtonTest, OneThatHasSlidOverTheEdgeIsNotReachedThroughAPopup) {
  auto button = add(make<BaseButton>(), 60);
  stage_->addChild(make<Quad>(640, 1136));  // a popup's dim layer
  for (const double x : {600.0, 620.0}) {
    button->x(x);
    tap(638, 130);
    EXPECT_EQ(heard(), Words{}) << x;
  }
}

TEST_F(ButtonTest, AMarginWinsOverTheGroundButNotOverWhatElseCanBeTapped) {
  auto wide = add(make<BaseButton>(), 50);
  wide->setHitArea({0, 0, 200, 200});
  const auto beneath = [&](const char* name, Rectangle area) {
    auto made = make<Quad>(area.width, area.height);
    made->place(area.x, area.y);
    made->addTouchListener({listener_.get(), [this, name](const Touch& touch) {
                              if (touch.phase == TouchPhase::Ended) listener_->log.push_back(name);
                            }});
    stage_->addChildAt(made, 0);
    return made;
  };
  const auto neighbour = beneath("neighbour", {130, 130, 200, 200});  // under a corner of the button, too
  beneath("ground", {0, 0, 640, 1136});
  const struct {
    double x, y;
    const char* heard;
  } taps[] = {{140, 140, "click"}, {40, 40, "click"}, {180, 180, "neighbour"}, {240, 90, "ground"}};
  for (const auto& at : taps) {
    tap(at.x, at.y);
    EXPECT_EQ(heard(), Words{at.heard}) << at.x;
  }
}

TEST_F(ButtonTest, MayBeDisposedByItsOwnClick) {
  auto button = add(make<BaseButton>());
  button->addEventListener(BaseButton::CLICK, {button.get(), [&] { button->removeFromParent(true); }});
  tap(200, 200);
  frames(1);
  EXPECT_EQ(heard(), Words{"click"});
  EXPECT_EQ(button->downScale(), 1);
}

TEST_F(ButtonTest, WhoTapsOnWhereOneHasGoneDoesNotMeanTheNext) {
  auto first = add(make<BaseButton>());
  tap(200, 200);
  first->removeFromParent();
  add(make<BaseButton>());
  for (int i = 0; i < 6; ++i) {
    frames(0.2);
    tap(200, 200);
  }
  EXPECT_EQ(heard(), Words{"click"});
  frames(0.4);
  tap(200, 200);
  EXPECT_EQ(heard(), Words{"click"});
}

TEST_F(ButtonTest, BreathesOnAfterAPressOnlyWhenItDidBefore) {
  for (bool breathes : {false, true}) {
    auto button = add(make<BaseButton>(breathes));
    tap(200, 200);
    frames(0.4);
    EXPECT_TRUE(button->animated());
    frames(1.1);
    EXPECT_EQ(button->animated(), breathes);
    EXPECT_EQ(button->ownBounds().width < 199.9, breathes);
    button->removeFromParent(true);
  }
}

TEST_F(ButtonTest, ADisabledOneStaysSilent) {
  auto jelly = add(make<BaseButton>());
  jelly->enabled(false);
  finger(Kind::TouchBegan, 200, 200);
  frames(0.5);
  EXPECT_EQ(jelly->downScale(), 1);
  finger(Kind::TouchEnded, 200, 200);
  jelly->removeFromParent(true);

  auto labelled = add(make<Button>("Jouer"), 0);
  labelled->enabled(false);
  finger(Kind::TouchBegan, 120, 120);
  EXPECT_EQ(labelled->state(), 1);
  finger(Kind::TouchEnded, 120, 120);
  EXPECT_EQ(labelled->state(), 0);
  EXPECT_EQ(heard(), Words{});
}

TEST_F(ButtonTest, ALabelNeverLeavesItsButton) {
  struct Open : Button {
    using Button::_textField, Button::Button;
  };
  for (const char* text : {"Oui", "Un texte bien trop long pour un si petit bouton, et qui ne finit pas"}) {
    for (bool fixed : {false, true}) {
      auto button = make<Open>();
      if (fixed) button->labelSetup(Value::Map{{"width", 210}, {"height", 90}, {"autoSize", "none"}});
      button->text(text);
      const auto& label = *button->_textField;
      const Rectangle letters = label.textBounds();
      EXPECT_GT(label.x() + letters.x, 10) << text;
      EXPECT_LT(label.x() + letters.right(), button->width() - 10) << text;
      EXPECT_LT(label.y() + letters.bottom(), button->height()) << text;
    }
  }
}

TEST_F(ButtonTest, ALongCompoundBreaksAfterAHyphenBeforeItGetsSmall) {
  const auto proposal = make<AnswerButton>(AnswerButton::TYPE_CARRE, 0, false, true);
  stage_->addChild(proposal);
  const double full = proposal->usedSize();
  for (const auto& [text, lines] : {std::pair{"Le rouge-gorge", 1}, {"Saint-Pierre-et-Miquelon", 2}}) {
    proposal->text(text);
    EXPECT_EQ(proposal->lines(), lines) << text;
    EXPECT_GT(proposal->usedSize(), 0.7 * full) << text;
    EXPECT_EQ(proposal->text(), text);
  }
}

TEST_F(ButtonTest, TheCrossTakesTouchesAroundItsCorner) {
  auto cross = add(make<CustomButton>("cross_fiolet"), 0);
  tap(60, 60);
  EXPECT_EQ(heard(), Words{"click"});
  tap(100 + cross->width() + 15, 100 + cross->height() + 15);  // and a fingertip beside itself
  EXPECT_EQ(heard(), Words{"click"});
  tap(100 + cross->width() + 60, 110);
  EXPECT_EQ(heard(), Words{});
}

TEST_F(ButtonTest, OwnersReadTheNewStateOfAToggle) {
  auto toggle = add(make<ToggleButton>("switch_unactive_big", "switch_active_big"), 0);
  Words states;
  toggle->addEventListener(BaseButton::CLICK,
                           {toggle.get(), [&] { states.push_back(toggle->selected() ? "on" : "off"); }});
  for (int i = 0; i < 3; ++i) tap(110, 110);
  EXPECT_EQ(states, (Words{"on", "off", "on"}));
}

}  // namespace
