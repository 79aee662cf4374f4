#include <gmock/gmock.h>

#include <set>

#include "app/script/StageSearch.h"
#include "core/AnswerTypeEnum.h"
#include "core/Dimension.h"
#include "core/GameTypeEnum.h"
#include "notes/GameNotes.h"
#include "play/question/AnswerArea.h"
#include "play/question/QuestionScreenAppearController.h"
#include "play/question/QuestionStatesEnum.h"
#include "ui/UiTest.h"

using namespace quorbel;

namespace {

class QuestionScreenTest : public UiTest {
 protected:
  explicit QuestionScreenTest(int width = 640, int height = 1136)
      : UiTest(width, height, {"header_ingame", "missiongfx_ingame", "star"}) {
    layout_->updateUI();
    show_->container(stage_);
    show_->gameType(GameTypeEnum::MISSION);
    area_->clear(GameTypeEnum::MISSION);
  }
  static void expectBox(const DisplayObject& part, Rectangle box) {
    EXPECT_NEAR(part.x(), box.x, 1);
    EXPECT_NEAR(part.y(), box.y, 1);
    EXPECT_NEAR(part.width(), box.width, 1);
    EXPECT_NEAR(part.height(), box.height, 1);
  }
  static std::shared_ptr<Question> question(const std::string& moreWrong) {
    auto question = std::make_shared<Question>();
    QuestionVO record;
    record.question = "Capitale ?", record.good = "Paris|Lutèce", record.duoBad = "Rome";
    record.squareBad = moreWrong;
    question->questionVO(record);
    return question;
  }

  std::shared_ptr<QuestionGameLayout> layout_ = QuestionGameLayout::instance();
  std::shared_ptr<QuestionScreenAppearController> show_ = make<QuestionScreenAppearController>(layout_);
  std::shared_ptr<AnswerArea> area_ = make<AnswerArea>(layout_);
};

struct LowStageTest : QuestionScreenTest {
  LowStageTest() : QuestionScreenTest(640, 960) {}
};

struct TallStageTest : QuestionScreenTest {
  TallStageTest() : QuestionScreenTest(1080, 2340) {}
};

TEST_F(TallStageTest, TheGuidesLightFallsOnTheTokensAtTheFootOfTheBar) {
  stage_->addChild(layout_->topBar->asset());
  EXPECT_NEAR(layout_->topBar->tokensPlace().bottom(), layout_->topBar->height(), 1);
}

TEST_F(QuestionScreenTest, TheScoreMakesRoomForTheGuideAndComesBack) {
  layout_->footer->gameType(GameTypeEnum::CHAMPION);
  stage_->addChild(layout_->footer);
  const auto top = [this] { return layout_->footer->bounds(nullptr).y; };
  const double rest = top();
  layout_->clearFoot(true, 0.5);
  frames(0.6);
  EXPECT_GE(top(), 1136);
  layout_->clearFoot(false, 0.5);
  frames(0.6);
  EXPECT_EQ(top(), rest);
}

TEST_F(QuestionScreenTest, PartsStandWhereTheDesignHasThem) {
  expectBox(*layout_->questionPanel, {19.2, 192, 601.6, 314});
  layout_->initPlayDuo(true);
  expectBox(*layout_->answers[1], {58, 779, 524, 117});
  layout_->initPlayCarre(true);
  expectBox(*layout_->answers[3], {328, 787, 296, 150});
  layout_->initPlayCash(GameTypeEnum::QUESTION);
  expectBox(*layout_->input, {18, 568, 474, 104});
}

TEST_F(LowStageTest, ALowStageHasItsOwnArrangement) {
  expectBox(*layout_->questionPanel, {19.2, 177, 601.6, 263});
  layout_->initPlayCarre(false);
  expectBox(*layout_->answers[0], {16, layout_->answers[0]->y(), 296, 126});
  layout_->initPlayCash(GameTypeEnum::QUESTION);
  expectBox(*layout_->okBtn, {510, 450, 100, 70});
}

// He looks on from below them, on every stage, and sits below or beside the modes.
void expectRivalBelowAnswers(QuestionGameLayout& layout) {
  const auto& cash = *layout.answerTypes[2];
  layout.initChooseAnswerType(true);
  layout.seatRivalAtModes();
  const double middle = layout.rival->x() + Chair::WIDTH / 2 * layout.rival->scale();
  const double below = layout.rival->y() + Rival::HEAD * layout.rival->scale() - cash.y() - cash.height();
  EXPECT_TRUE(below > 0 || middle > cash.x() + cash.width()) << below;
  for (const bool isQuestion : {true, false}) {
    layout.seatRival(isQuestion);
    layout.initPlayCarre(isQuestion);
    const auto& lowest = *layout.answers[3];
    if (isQuestion) layout.seatRivalBelow(lowest);
    const double head = layout.rival->y() + Rival::HEAD * layout.rival->scale();
    EXPECT_GT(head, lowest.y() + lowest.height()) << isQuestion;
    EXPECT_LT(head, Dimension::stageHeight() - 100) << isQuestion;
  }
}

TEST_F(QuestionScreenTest, TheRivalHidesNoAnswer) { expectRivalBelowAnswers(*layout_); }
TEST_F(LowStageTest, TheRivalHidesNoAnswer) { expectRivalBelowAnswers(*layout_); }

// Somebody logs in to an account that has seen more of the tutorial.
TEST_F(QuestionScreenTest, TheCountdownComesBackWhateverPhasesAreLeftOut) {
  for (const auto& [phase, seen] : {std::pair{2, false}, {27, true}}) {
    layout_->topBar->updateVisibility(phase);
    EXPECT_EQ(layout_->topBar->timerTF()->visible(), seen) << phase;
  }
}

// Also when it is tapped while the buttons still come in.
TEST_F(QuestionScreenTest, TheChosenModeBecomesTheIconAtTheQuestion) {
  for (const double tapped : {2.0, 1.0}) {
    area_->clear(GameTypeEnum::MISSION);
    area_->offerModes();
    show_->showUI("SHOW_QUESTION_BAR_AND_CHOOSE", nullptr);
    frames(tapped);
    show_->takeMode(AnswerTypeEnum::CARRE);
    frames(0.45);
    const auto& icon = show_->panel().icon();
    const auto& carre = *layout_->answerTypes[1];
    expectBox(carre,
              {show_->panel().x() + icon.x(), show_->panel().y() + icon.y(), icon.width(), icon.height()});
    EXPECT_LT(layout_->answerTypes[0]->width(), 2);
  }
  area_->clear(GameTypeEnum::MISSION);
  area_->offerModes();
  for (const auto& mode : layout_->answerTypes) EXPECT_EQ(mode->scale(), 1);
}

// A quick answer ends the question while its parts still grow.
TEST_F(QuestionScreenTest, PartsComeBackWholeAfterAnEntryThatWasCutShort) {
  area_->propose(*question("Oslo|Bonn"), AnswerTypeEnum::CARRE);
  show_->showUI("SHOW_QUESTION_BAR_AND_CARE", listener_->notes<const std::string&>("entered"));
  frames(0.5);
  show_->hideUI(listener_->notes<>("left"), QuestionStatesEnum::PLAY_CARRE);
  frames(1.3);
  EXPECT_EQ(heard(), Words{"left"});
  EXPECT_FALSE(show_->panel().parent());

  show_->showUI("SHOW_QUESTION_BAR_AND_CARE", listener_->notes<const std::string&>("entered"));
  frames(1.7);
  EXPECT_EQ(heard(), Words{"entered"});
  expectBox(show_->panel(), {19.2, 192, 601.6, 314});
  for (const auto& answer : layout_->answers) EXPECT_EQ(answer->scaleX(), 1);
}

TEST_F(QuestionScreenTest, TheRightAnswerIsOfferedHoweverManyWrongOnesThereAre) {
  const struct {
    const char* wrong;
    int buttons;
  } cases[] = {{"", 2}, {"Oslo", 3}, {"Oslo|Bonn", 4}, {"Oslo|Bonn|Lima|Riga|Kiev|Baku|Doha", 4}};
  for (const auto& c : cases) {
    for (int draw = 0; draw < 8; ++draw) {
      area_->clear(GameTypeEnum::MISSION);
      area_->propose(*question(c.wrong), AnswerTypeEnum::CARRE);
      show_->showUI("SHOW_QUESTION_BAR_AND_CARE", nullptr);
      frames(1.7);
      int buttons = 0, right = 0;
      for (const auto& answer : layout_->answers) {
        buttons += answer->parent() != nullptr;
        right += answer->text() == "Paris";
      }
      EXPECT_EQ(buttons, c.buttons) << c.wrong;
      EXPECT_EQ(right, 1) << c.wrong;
    }
  }
}

TEST_F(QuestionScreenTest, AllAnswersOfAQuestionHaveTheSizeOfTheSmallest) {
  const auto sizes = [this](const char* wrong) {
    area_->propose(*question(wrong), AnswerTypeEnum::CARRE);
    std::set<double> all;
    for (const auto& answer : layout_->answers) all.insert(answer->usedSize());
    return all;
  };
  const auto small = sizes("Saint-Germain-en-Laye|Oslo"), usual = sizes("Oslo|Bonn");
  ASSERT_EQ(small.size(), 1u);
  ASSERT_EQ(usual.size(), 1u);
  EXPECT_LT(*small.begin(), *usual.begin());
}

TEST_F(QuestionScreenTest, RightAndWrongDifferByMoreThanTheirColour) {
  const auto signs = [this] { return std::pair(seesText(*stage_, "tick"), seesText(*stage_, "cross")); };
  const auto answer = [&](bool isRight) {
    area_->clear(GameTypeEnum::MISSION);
    area_->propose(*question("Oslo|Bonn"), AnswerTypeEnum::CARRE);
    for (const auto& button : layout_->answers) stage_->addChild(button);
    EXPECT_EQ(signs(), std::pair(false, false));
    const auto chosen =
        std::find_if(layout_->answers.begin(), layout_->answers.end(),
                     [&](const auto& button) { return (button->text() == "Paris") == isRight; });
    (*chosen)->dispatchEvent(BaseButton::CLICK);
    area_->take();
    area_->showVerdict(isRight, "Paris");
    return signs();
  };
  EXPECT_EQ(answer(false), std::pair(true, true));
  EXPECT_EQ(answer(true), std::pair(true, false));
}

// The time of a whole mission runs on between two questions.
TEST_F(QuestionScreenTest, TimeMayEndBeforeTheFieldHasCome) {
  area_->askToType();
  show_->showUI("SHOW_QUESTION_BAR_AND_CASH", nullptr);
  frames(0.1);
  EXPECT_FALSE(layout_->input->parent());
  EXPECT_EQ(area_->take(), "");
  area_->close();
  area_->showVerdict(false, "Paris");
  frames(1);
  area_->correct("Paris");
  EXPECT_EQ(layout_->input->text(), "Paris");
}

// The right one stands in the same field: it mustn't look like the player's own.
TEST_F(QuestionScreenTest, AWrongTypedAnswerIsSeenUntilTheQuestionGoes) {
  area_->askToType();
  stage_->addChild(layout_->input);
  layout_->input->text("Rome");
  area_->take();
  area_->showVerdict(false, "Paris");
  area_->correct("Paris");
  frames(2);
  EXPECT_TRUE(seesText(*stage_, "Paris"));
  EXPECT_TRUE(seesText(*stage_, "Rome"));
  area_->clear(GameTypeEnum::MISSION);
  stage_->addChild(layout_->input);
  layout_->input->visible(true);
  EXPECT_FALSE(seesText(*stage_, "Rome"));
}

TEST_F(QuestionScreenTest, OkIsDimmedUntilSomethingIsTypedButAnswers) {
  area_->addEventListener(AnswerArea::ANSWER, listener_->notes<const Event&>("answer"));
  area_->askToType();
  auto& input = *layout_->input;
  for (const DisplayPtr& part : {DisplayPtr(layout_->input), DisplayPtr(layout_->okBtn)})
    stage_->addChild(part);
  input.assigneFocus();
  input.setInitText(QuestionGameLayout::INPUT_HINT, true);
  input.waitToChange();
  const auto isDimmed = [&] { return layout_->okBtn->color() != Button::UP_COLOR; };
  const auto key = [&](Kind kind, const char* text) {
    WindowEvent event{kind};
    event.text = text;
    stage_->handle(event);
  };
  EXPECT_TRUE(isDimmed());
  key(Kind::KeyDown, "Backspace");
  EXPECT_TRUE(isDimmed());
  key(Kind::Text, "a");
  EXPECT_FALSE(isDimmed());
  key(Kind::KeyDown, "Backspace");
  EXPECT_TRUE(isDimmed());
  press("OK");
  EXPECT_TRUE(isDimmed());
  EXPECT_EQ(heard(), Words{"answer"});
}

TEST_F(QuestionScreenTest, OkLeavesTheAnswerAloneUntilTheNextOne) {
  const auto seen = [this] { return layout_->okBtn->alpha() > 0 && layout_->okBtn->touchable(); };
  area_->askToType();
  area_->take();
  frames(0.5);
  EXPECT_FALSE(seen());
  expectBox(*layout_->input, {83, 568, 474, 104});
  area_->clear(GameTypeEnum::MISSION);
  area_->askToType();
  EXPECT_TRUE(seen());
  expectBox(*layout_->input, {18, 568, 474, 104});
  expectBox(*layout_->okBtn, {502, 578, 120, 84});
}

TEST_F(QuestionScreenTest, TheLastSecondsPulseInRed) {
  const auto& bar = *layout_->topBar;
  const auto tick = [&](int time) {
    Core::sendNotification(QuestionTimerNote(time));
    frames(0.5);
    return bar.timerTF()->text() + (bar.timerTF()->scaleX() != 1 ? " pulsing" : "") +
           (bar.timerTF()->color() == 0xBE1E2C ? " red" : "");
  };
  layout_->topBar->setModeAndTokens(GameTypeEnum::CHAMPION, {1, 1, 1, 1, 1, 1});
  EXPECT_EQ(tick(6), "6");
  layout_->topBar->locked(true);
  EXPECT_EQ(tick(5), "6");
  layout_->topBar->locked(false);
  EXPECT_EQ(bar.timerTF()->text(), "5");
  EXPECT_EQ(tick(4), "4 pulsing red");
  EXPECT_EQ(tick(0), "0 pulsing red");

  layout_->topBar->resetTimerAnimation(true);
  EXPECT_EQ(tick(3), "3") << "a new countdown, whatever it begins with";
  EXPECT_EQ(tick(20), "20");
  layout_->topBar->setModeAndTokens(GameTypeEnum::MISSION);
  layout_->topBar->locked(true);  // a mission's time goes on
  EXPECT_EQ(tick(5), "5 pulsing red");
  layout_->topBar->isGlobalTimer(true);
  layout_->topBar->resetTimerAnimation(true);
  EXPECT_EQ(bar.timerTF()->color(), 0xBE1E2Cu);
}

}  // namespace
