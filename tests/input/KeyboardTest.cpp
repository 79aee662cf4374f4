#include <cmath>

#include "app/script/Thumbs.h"
#include "input/NativeInputControl.h"
#include "input/keyboard/VirtualKeyBoard.h"
#include "ui/UiTest.h"
#include "ui/buttons/Button.h"

namespace quorbel {

namespace {

constexpr double KEY = 64, SOON = 0.05, LONG = 0.3, SLIDE = 0.35;

class KeyboardTest : public UiTest {
 protected:
  KeyboardTest() {
    Config::init({"", Config::E_FLOWTEXT});
    input_ = make<TextInput>(NineTexture{});
    stage_->addChild(page_);
    page_->addChild(input_);
    input_->width(400);
    input_->height(100);
    input_->y(300);
  }
  void open() {
    tap(200, 350);
    frames(SLIDE);
  }
  Point place(const std::string& key) { return touchPointOf(*stage_, key).value_or(Point{}); }
  void down(const std::string& key, int thumb = 0, double seconds = SOON) {
    const Point at = place(key);
    finger(Kind::TouchBegan, at.x, at.y, thumb);
    frames(seconds);
  }
  void lift(const std::string& key, int thumb = 0, double right = 0) {
    const Point at = place(key);
    finger(Kind::TouchMoved, at.x + right, at.y, thumb);
    finger(Kind::TouchEnded, at.x + right, at.y, thumb);
    frames(SOON);
  }
  void type(const std::string& text) {
    Thumbs(
        [this](TouchPhase phase, int thumb, Point at) {
          finger(phase == TouchPhase::Began   ? Kind::TouchBegan
                 : phase == TouchPhase::Moved ? Kind::TouchMoved
                                              : Kind::TouchEnded,
                 at.x, at.y, thumb);
        },
        [this](double seconds) { frames(seconds); })
        .type(text);
  }

  SpritePtr page_ = make<Sprite>();
  std::shared_ptr<TextInput> input_;
};

}  // namespace

TEST_F(KeyboardTest, QuickThumbsLoseNoLetter) {
  open();
  for (const std::string text : {"Œuf à la coque", "la banquise et les manchots",
                                 "Jean-Jacques Rousseau, 1762", "Ça va être l'été !"}) {
    for (int hand = 0; hand < 5; ++hand) {
      Random::seed(std::uint64_t(hand));
      input_->text("");
      type(text);
      EXPECT_EQ(input_->text(), text);
    }
  }
}

TEST_F(KeyboardTest, AKeyTypesWhereItsFingerIsLifted) {
  const struct {
    const char* what;
    std::function<void()> act;
    std::string text;
  } cases[] = {
      {"slipped onto the next key", [&] { down("e"), lift("e", 0, KEY); }, "e"},
      {"changed its mind", [&] { down("e"), lift("e", 0, 2 * KEY); }, ""},
      {"thumbs lifted in another order", [&] { down("o", 0), down("u", 1), lift("u", 1), lift("o", 0); },
       "ou"},
      {"an accent", [&] { down("e", 0, LONG), lift("ê"); }, "ê"},
      {"no accent after all", [&] { down("e", 0, LONG), lift("e"); }, "e"},
      {"an accent, and the other thumb is early",
       [&] { down("e", 0, LONG), down("t", 1), lift("e"), lift("t", 1); }, "et"},
      {"both thumbs rest", [&] { down("e", 0), down("a", 1, LONG), lift("e"), lift("a", 1); }, "ea"},
      {"capitals until they are sent away",
       [&] {
         for (const char* key : {"{shift}", "A", "B", "{shift}", "c"}) down(key), lift(key);
       },
       "ABc"},
      {"a space",
       [&] { down("a"), lift("a"), down("espace"), lift("espace", 0, -KEY), down("b"), lift("b"); }, "a b"},
      {"holding delete", [&] { type("abcdef"), down("{del}", 0, 2), lift("{del}"); }, ""}};
  open();
  for (const auto& [what, act, text] : cases) {
    input_->text("");
    act();
    EXPECT_EQ(input_->text(), text) << what;
    frames(0.2);
  }
}

TEST_F(KeyboardTest, ATouchBesideTheKeysPressesTheFieldsButtonOrSendsTheKeyboardAway) {
  const auto ok = make<Button>("OK");
  const auto other = make<Button>("Autre");
  for (const auto& button : {ok, other}) {
    button->addEventListener(BaseButton::CLICK, listener_->notes<const Event&>(button->text()));
    page_->addChild(button);
  }
  ok->place(450, 300);
  other->place(450, 100);
  input_->setActionButton(ok.get());
  open();
  tap(200, 350);  // the field itself
  EXPECT_TRUE(input_->isActive());
  press("Autre");
  EXPECT_FALSE(input_->isActive());
  frames(SLIDE);
  EXPECT_FALSE(VirtualKeyBoard::active());
  open();
  down("n", 1);
  press("OK");  // the other thumb is still on the last letter
  EXPECT_EQ(input_->text(), "n");
  frames(SLIDE);
  press("Autre");
  EXPECT_EQ(heard(), (Words{"OK", "Autre"}));
  EXPECT_FALSE(VirtualKeyBoard::active());
}

TEST_F(KeyboardTest, ItComesBackWhileItLeaves) {
  open();
  input_->resetFocus();
  frames(0.1);
  tap(200, 350);
  frames(2 * SLIDE);
  EXPECT_TRUE(VirtualKeyBoard::active());
  type("oui");
  EXPECT_EQ(input_->text(), "oui");
  const Point i = place("i");
  input_->resetFocus();
  frames(SLIDE);
  tap(200, 350);
  tap(i.x, i.y);  // thumbs know where it will be
  EXPECT_EQ(input_->text(), "ouii");
  input_->removeFromParent();
  frames(SLIDE);
  EXPECT_FALSE(VirtualKeyBoard::active());
  const auto button = make<Button>("Suite");
  button->addEventListener(BaseButton::CLICK, listener_->notes<const Event&>("Suite"));
  page_->addChild(button);
  press("Suite");
  EXPECT_EQ(heard(), Words{"Suite"});
}

TEST_F(KeyboardTest, TheInterfaceMakesRoomForEachField) {
  const auto low = make<TextInput>(NineTexture{});
  low->setup(Value::Map{{"softKeyboardType", "number"}});
  low->width(400);
  low->height(100);
  low->y(1000);
  page_->addChild(low);
  open();
  EXPECT_EQ(page_->y(), 0);
  low->assigneFocus();
  frames(SLIDE);
  EXPECT_LE(low->bounds(nullptr).bottom(), VirtualKeyBoard::getInstance().y());
  type("5");
  EXPECT_EQ(low->text(), "5");
  VirtualKeyBoard::getInstance().hideOnDeactivate();
  frames(SLIDE);
  EXPECT_EQ(page_->y(), 0);
  EXPECT_FALSE(low->isActive());
}

TEST(KeyBoardTypesTest, KeysFillTheScreenFromSideToSide) {
  for (const Point screen : {Point{480, 800}, {640, 1136}, {768, 1024}, {1080, 1920}, {1080, 2340}}) {
    Dimension::init(int(screen.x), int(screen.y), 0);
    const double pixels = Dimension::stageScale();
    for (const char* type : {KeyBoardTypes::NUMERIC, KeyBoardTypes::ALPHABETS_LOWER}) {
      for (const bool dictation : {false, true}) {
        double right = 0;
        for (const auto& key : KeyBoardTypes::arranged(type, dictation)) {
          if (key.place.x < right) right = 0;  // the next row
          EXPECT_NEAR(key.place.x, right, right == 0 ? 5 : 0) << key.id;
          EXPECT_GE(key.place.width * pixels, std::floor(screen.x / 10)) << key.id;
          right = key.place.right();
          EXPECT_LE(right * pixels, screen.x);
        }
        EXPECT_NEAR(right * pixels, screen.x, 5);
      }
    }
  }
}

}  // namespace quorbel
