#include "duels/themes/ThemeScreenModel.h"

#include "core/GameTypeEnum.h"
#include "core/NavigationNotes.h"
#include "device/AppLife.h"
#include "duels/themes/ThemeButton.h"
#include "notes/DuelNotes.h"
#include "player/samplePlayer.h"
#include "server/BonusEnum.h"
#include "shop/bonus/BonusBar.h"
#include "tutorial/Tutorial.h"
#include "ui/ScreenModelEvent.h"
#include "ui/UiTest.h"

namespace quorbel {

namespace {

using Model = ThemeScreenModel;
using Status = ApplyDefiBonusStatusNote;

// Hears how the choice ends.
struct Ending : Core {
  int player = -1, opponent = -1, quizz = -1;
  std::string screen;
  void build() override {
    listen([this](const SelectionThemesCompleteNote& end) {
      player = end.playerSelectedIndex;
      opponent = end.opponentSelectedIndex;
    });
    listen([this](const ChangeQuizzNote& note) { quizz = note.index; });
    listen([this](const ShowScreenNote& note) { screen = note.screenName; });
  }
};

class ThemeScreenModelTest : public UiTest {
 protected:
  ThemeScreenModelTest() : UiTest(640, 1136, {"bonusgfx_p1"}) {
    for (int i = 0; i < 4; ++i) {
      buttons_.push_back(make<ThemeButton>());
      buttons_.back()->place(i * 10, i * 200);
      stage_->addChild(buttons_.back());
    }
    model_ = make<Model>(buttons_, make<BonusBar>());
    const auto asTheScreenDoes = [this] {
      if (model_->state() == Model::S_THEME_DISPLAY) panel_ = 1.5;  // it takes its time
    };
    model_->addEventListener(ScreenModelEvent::STATE_MODEL_CHANGE, {listener_.get(), asTheScreenDoes});
  }
  void begin(int gameType, int player, int opponent) {
    model_->themes.resize(4);
    model_->player = samplePlayer("Camille", 0, 1);
    (gameType < GameTypeEnum::DEFI_DEFENSE ? model_->playerAI : model_->friendInfo) =
        samplePlayer("Huguette", 0, 4, AvatarBorderEnum::CHAMPION);
    model_->playerSelectedIndex = player, model_->opponentSelectedIndex = opponent;
    model_->gameType(gameType);
    model_->state(Model::S_CHAMION_DISPLAY);
  }
  void run(double seconds) {
    for (; seconds > 1e-9; seconds -= 0.05) {
      pass(50);
      if (Tutorial::instance().waitToUserAction()) Tutorial::instance().popupShown();  // read at once
      if (panel_ > 0 && (panel_ -= 0.05) < 1e-9) model_->state(Model::S_WAIT_TO_USER_ACTION);
    }
  }
  void bonus(int type) {
    ending_->sendNotification(Status(Status::START));
    run(3);  // the popup
    const Value item = Value::Map{{"group", BonusEnum::BGbonus}, {"bonusType", type}};
    ending_->sendNotification(Status(Status::ACTIVATE_COMPLETE, PurchaseVO::getFromObject(item)));
  }
  void tapTheme(int index) { tap(index * 10 + 150, index * 200 + 75); }

  std::vector<std::shared_ptr<ThemeButton>> buttons_;
  std::shared_ptr<Model> model_;
  std::shared_ptr<Ending> ending_ = make<Ending>();
  double panel_ = 0;
};

}  // namespace

TEST_F(ThemeScreenModelTest, TheGameGivesTheThemesOutInSevenAndAHalfSeconds) {
  begin(GameTypeEnum::CHAMPION, 2, 0);
  run(7.4);
  EXPECT_EQ(ending_->player, -1);
  run(0.5);  // each step may wait for the next frame
  EXPECT_EQ(ending_->player, 2);
  EXPECT_EQ(ending_->opponent, 0);
  EXPECT_TRUE(buttons_[2]->isBusy() && buttons_[0]->isBusy() && !buttons_[1]->isBusy());
}

TEST_F(ThemeScreenModelTest, AStepWaitsWhileTheGameIsAwayAndWhileABonusIsOffered) {
  begin(GameTypeEnum::CHAMPION, 2, 0);
  run(3.5);
  AppLife::inst().dispatchEvent(AppLife::DEACTIVATE);
  run(10);
  AppLife::inst().dispatchEvent(AppLife::ACTIVATE);
  run(2);
  EXPECT_EQ(model_->state(), Model::S_WAIT_TO_USER_ACTION) << "the whole step again";

  ending_->sendNotification(Status(Status::START));
  AppLife::inst().dispatchEvent(AppLife::DEACTIVATE);
  AppLife::inst().dispatchEvent(AppLife::ACTIVATE);
  run(10);
  EXPECT_EQ(model_->state(), Model::S_WAIT_TO_USER_ACTION);
  ending_->sendNotification(Status(Status::BUY_COMPLETE));  // bought or not
  run(3.9);
  EXPECT_EQ(model_->state(), Model::S_WAIT_TO_USER_ACTION);
  run(0.2);
  EXPECT_EQ(model_->state(), Model::S_CHOOSE_PLAYER_THEME);
}

TEST_F(ThemeScreenModelTest, WithTheBonusThePlayerDecidesInAnyState) {
  for (const double moment : {2.0, 4.5, 5.9}) {
    begin(GameTypeEnum::CHAMPION, 2, 0);
    run(moment);
    bonus(BonusEnum::BTthemeChoose);
    for (const auto& button : buttons_) EXPECT_FALSE(button->isBusy()) << moment;
    run(20);
    EXPECT_EQ(ending_->player, -1) << "he takes his time";
    tapTheme(3);
    tapTheme(3);
    EXPECT_EQ(ending_->quizz, 3);
    EXPECT_EQ(model_->opponentSelectedIndex, -1);
    tapTheme(1);
    run(2);
    EXPECT_EQ(std::exchange(ending_->player, -1), 3);
    EXPECT_EQ(ending_->opponent, 1);
    model_->reset();
  }
}

TEST_F(ThemeScreenModelTest, AfterTheHonourTheOpponentsScoreComesFirst) {
  begin(GameTypeEnum::SUPER_CHAMPION, 2, 0);
  run(6.5);
  bonus(BonusEnum::BTplayAfterChampion);
  run(1.6);
  EXPECT_EQ(ending_->screen, "") << "the end begins anew";
  run(0.4);
  EXPECT_EQ(ending_->screen, "ChampionScoreScreen");
  EXPECT_EQ(ending_->player, -1);
}

TEST_F(ThemeScreenModelTest, BetweenPlayersTheDefenderChoosesAndTheAttackerKeepsTheRivalsTheme) {
  begin(GameTypeEnum::DEFI_DEFENSE, -1, -1);
  run(2);
  tapTheme(0);
  tapTheme(2);
  run(2);
  EXPECT_EQ(ending_->player, 0);
  EXPECT_EQ(ending_->opponent, 2);
  model_->reset();

  begin(GameTypeEnum::DEFI_ATTACK, 1, 2);
  model_->friendInfo->name(" ");
  EXPECT_TRUE(model_->getTextMsg().starts_with("Votre adversaire va choisir"));
  run(3);
  bonus(BonusEnum::BTthemeChoose);
  tapTheme(2);
  EXPECT_EQ(model_->playerSelectedIndex, -1);
  tapTheme(3);
  run(2);
  EXPECT_EQ(ending_->player, 3);
  EXPECT_EQ(ending_->opponent, 2);
}

}  // namespace quorbel
