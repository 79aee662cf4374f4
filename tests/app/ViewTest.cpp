#include "app/View.h"
#include "profile/avatars/RegistrationScreen3Step.h"
#include "ui/popups/BottomPopup.h"
#include "ui/popups/FastPopup.h"

#include "app/AppTest.h"
#include "app/script/StageSearch.h"
#include "core/BaseScreen.h"
#include "core/Game.h"
#include "notes/LevelNotes.h"
#include "server/login/ServiceFBNote.h"
#include "ui/popups/BasePopup.h"

using namespace quorbel;

namespace {

class ViewTest : public AppTest {
 protected:
  void show(const std::string& name, Params params = {}) {
    send(ShowScreenNote(name, std::move(params)));
    frames(0.6);
  }
  std::string back() {
    send(ShowPreviousScreenNote());
    frames(0.6);
    return ViewRegistry::currentScreen;
  }
  static bool isUp(const std::string& popup) {
    const auto found = Core::getElement<BasePopup>(popup);
    return found && found->asset()->stage();
  }
};

TEST_F(ViewTest, TheWayBackRepeatsNoNameOnTop) {
  launch();
  for (const char* name : {"Profile", "Avatars", "Profile", "RankingScreen"}) show(name);
  EXPECT_EQ(back(), "Profile");
  show("RankingScreen");
  send(ShowScreenNote("FriendsProfile", {}, true, false));  // leaves no trace
  frames(0.6);
  for (const char* name : {"Profile", "Avatars", "Profile", "StartScreen", "StartScreen"})
    EXPECT_EQ(back(), name);
}

TEST_F(ViewTest, ABoughtLevelLeadsToTheMapUnlessThePlayerHasGoneElsewhere) {
  launch();
  for (const std::string elsewhere : {"", "Profile"}) {
    show("loseChampionScreen");
    send(OpenNextLevelNote());
    if (!elsewhere.empty()) show(elsewhere);
    frames(4);
    EXPECT_EQ(ViewRegistry::currentScreen, elsewhere.empty() ? "MapScreen" : elsewhere);
  }
}

TEST_F(ViewTest, AnUnknownScreenChangesNothingAndOneThatLeavesComesBack) {
  launch();
  show("no such screen");
  EXPECT_EQ(ViewRegistry::currentScreen, "StartScreen");
  show("Profile");
  send(ShowScreenNote("Avatars"));
  frames(0.2);
  send(ShowScreenNote("Profile"));  // still sliding out
  frames(1);
  EXPECT_FALSE(stage_->hitTest({320, 1000}) == stage_.get());
  EXPECT_EQ(ViewRegistry::currentScreen, "Profile");
}

TEST_F(ViewTest, PopupsPileUpRefreshOnlyWhenToldAndLeaveTogether) {
  launch();
  const std::string toast = "BottomPopup", loading = "FastLoadingPopup";
  const auto shownText = [&] { return Core::getElement<BasePopup>(loading)->data().get(FastPopup::TEXT); };
  send(ShowPopupNote(loading, {FastPopup::TEXT("un")}));
  send(ShowPopupNote(loading, {FastPopup::TEXT("deux")}));
  EXPECT_EQ(shownText(), "un");
  Params forced{FastPopup::TEXT("trois"), ShowPopupNote::FORCE_UPDATE(false)};
  send(ShowPopupNote(loading, forced));
  EXPECT_EQ(shownText(), "trois");
  EXPECT_FALSE(forced.has("forceUpdate"));

  send(ShowPopupNote("ShopPopup"));
  send(ShowPopupNote("FastFailPopup"));  // only over the open settings panel
  EXPECT_FALSE(isUp("FastFailPopup"));
  frames(1);
  const auto below = Core::getElement<BasePopup>(loading)->asset();
  EXPECT_EQ(below->alpha(), 0);  // one is read at a time
  send(HidePopupNote("ShopPopup"));
  frames(0.5);
  EXPECT_EQ(below->alpha(), 1);
  send(ShowPopupNote("ShopPopup"));
  frames(1);
  send(HidePopupNote(HidePopupNote::ALL, {HidePopupNote::EXCEPT("ShopPopup")}));
  frames(0.5);
  EXPECT_FALSE(isUp(loading));
  EXPECT_TRUE(isUp("ShopPopup"));
}

TEST_F(ViewTest, AScreenLeftBeforeItsPicturesCameStaysAway) {
  launch();
  const std::string sheet = "labels_results";
  show("LoseScreen");
  EXPECT_TRUE(Game::assets().getTextureAtlas(sheet));
  show("loseChampionScreen");  // needs the same pictures
  EXPECT_TRUE(Game::assets().getTextureAtlas(sheet));
  show("Profile");
  EXPECT_FALSE(Game::assets().getTextureAtlas(sheet));
  send(ShowScreenNote("LoseScreen"));
  send(ShowScreenNote("Profile"));
  frames(1);
  EXPECT_FALSE(Game::assets().getTextureAtlas(sheet));
  EXPECT_FALSE(seesText(*stage_, "Rejouer"));
}

// Writes down what happens to it.
struct Diary : BaseScreen {
  static constexpr Param<int> SCORE{"score"};
  static inline std::string entries;
  void initializeContent() override {
    param(SCORE, [](int score) { entries += "score " + std::to_string(score) + ", "; });
  }
  void appear() override {
    entries += "appear, ";
    BaseScreen::appear();
  }
  void onNext() override {
    entries += "slide. ";
    BaseScreen::onNext();
  }
};

TEST_F(ViewTest, ParametersComeAfterTheAppearanceAlsoWhenPicturesWereMissing) {
  launch();
  ViewRegistry::screen({.name = "Diary", .make = view<Diary>, .pictures = {"labels_results"}});
  for (const std::string before : {"Profile", "LoseScreen"}) {  // which has the same pictures
    show(before);
    EXPECT_EQ(bool(Game::assets().getTextureAtlas("labels_results")), before == "LoseScreen");
    Diary::entries.clear();
    show("Diary", {Diary::SCORE(3)});
    EXPECT_EQ(Diary::entries, "appear, score 3, slide. ") << "after " << before;
  }
}

TEST_F(ViewTest, TheAvatarsShowTheNameThatWasJustWritten) {
  launch();
  using Avatars = RegistrationScreen3Step;
  for (const std::string name : {"Zoé", "Hugo"}) {
    show("Profile");
    show("Avatars", {Avatars::DATA({Avatars::WRITTEN_NAME(name)})});
    EXPECT_TRUE(seesText(*stage_, name)) << name;
  }
}

TEST_F(ViewTest, APopupAskedForWhileItLeavesComesBack) {
  launch();
  // The last one does away with itself once it has gone.
  for (const std::string name : {"FastLoadingPopup", "BottomPopup", "NewVersionPopup"}) {
    const auto ask = [&] { send(ShowPopupNote(name, {BottomPopup::TEXT("un"), BottomPopup::STAYS(3000)})); };
    ask();
    frames(1);
    send(HidePopupNote(name));
    frames(0.1);
    ask();
    frames(1);
    EXPECT_TRUE(isUp(name)) << name;
  }
}

// The launch picture's title takes its place only while the first start screen slides in.
TEST_F(ViewTest, TheTitleIsThereEvenAfterAStartScreenThatWasLeftEarly) {
  start();
  for (int i = 0; i < 1000 && ViewRegistry::currentScreen.empty(); ++i) frames(0.1);
  frames(0.1);
  show("RankingScreen");
  EXPECT_EQ(back(), "StartScreen");
  EXPECT_TRUE(touchPointOf(*stage_, "title"));
}

TEST_F(ViewTest, ThePicturesOfTheMapStayForWhoComesToItBeforeThem) {
  start();
  for (int i = 0; i < 1000 && ViewRegistry::currentScreen.empty(); ++i) frames(1 / 60.0);
  for (const char* name : {"MapScreen", "loseChampionScreen", "Profile"}) show(name);
  frames(1);
  EXPECT_TRUE(Game::assets().getTextureAtlas("map"));
}

TEST_F(ViewTest, AStartScreenMadeAnewShowsTheLoginAtOnce) {
  launch();
  show("MapScreen");
  show("StartScreen");
  frames(1);
  EXPECT_TRUE(seesText(*stage_, "CONNEXION"));
}

}  // namespace
