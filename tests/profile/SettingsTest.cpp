/*
 * Plays the launched game through its settings panel: taps, drags and notes go in, and the panel's
 * type, the texts on the stage and the buttons that can be touched are checked. Motions take time,
 * so frames() has to run after a tap or note before a position or text is judged, unless a test
 * looks at the motion itself. The fixture also records the addresses that the game opens, and the
 * last test turns to the guide's popup.
 */
#include "core/HowToPlayParams.h"
#include "profile/settings/Settings.h"

#include "app/AppTest.h"
#include "app/script/StageSearch.h"
#include "core/Config.h"
#include "core/PlayerSettings.h"
#include "device/OpenAddress.h"
#include "player/UpdatePlayerInfoCommand.h"
#include "server/login/ServiceFBNote.h"
#include "tutorial/Tutorial.h"
#include "ui/popups/BasePopup.h"

using namespace quorbel;

namespace {

using Kind = WindowEvent::Kind;

// Counts the requests to begin anew, so a test can tell whether the player's answer really sent
// one.
struct Ear : Core {
  int resets = 0;
  void build() override {
    listen<ReinitNote>([this] { ++resets; });
  }
};

class SettingsTest : public AppTest {
 protected:
  SettingsTest() { recordAddresses(&opened_); }
  // The recorder holds a pointer to opened_, so it must be taken back before the vector goes.
  ~SettingsTest() override { recordAddresses(nullptr); }

  static Settings& panel() { return *Core::getElement<Settings>(Settings::NAME); }
  void finger(Kind kind, Point at) {
    WindowEvent event{kind};
    event.x = at.x, event.y = at.y;
    stage_->handle(event);
  }
  // The assertion ends just this helper, and the test itself goes on with its next line. The 1.4
  // seconds let the panel reach its place after the tap.
  void tap(const std::string& name) {
    const auto place = touchPointOf(*stage_, name);
    ASSERT_TRUE(place) << name;
    finger(Kind::TouchBegan, *place);
    finger(Kind::TouchEnded, *place);
    frames(1.4);
  }
  bool touchable(const std::string& name) { return touchPointOf(*stage_, name).has_value(); }
  // Walks the panel's tree and counts the exclamation marks in it. An invisible object ends the
  // walk there, so a mark inside a hidden sprite doesn't count. The lambda receives itself as an
  // argument because it has no name of its own to call.
  int marks() {
    const auto count = [](auto& self, const DisplayObject& object) -> int {
      if (!object.visible()) return 0;
      auto* image = dynamic_cast<const Image*>(&object);
      // Without the test for a texture, an image that has none would equal a lookup that finds
      // none and be counted.
      int found = image && image->texture() && image->texture() == textureNamed("settings_exclam");
      auto* sprite = dynamic_cast<const Sprite*>(&object);
      for (int i = 0; sprite && i < sprite->numChildren(); ++i) found += self(self, *sprite->childAt(i));
      return found;
    };
    return count(count, *panel().asset());
  }

  std::vector<std::string> opened_;
};

TEST_F(SettingsTest, NothingLeadsToAServerThatTheGameHasNot) {
  Config::pretendsServer = false;
  launch();
  tap("settings open button");
  EXPECT_FALSE(touchable("Classement"));
  tap("Réglages");
  EXPECT_TRUE(seesText(*stage_, "VOTRE AVIS"));
  EXPECT_FALSE(seesText(*stage_, "CRÉDITS"));
  send(ShowScreenNote("MapScreen"));
  frames(6);
  EXPECT_TRUE(seesText(*stage_, "Octave Tambouille"));  // the map is there
  EXPECT_FALSE(touchable("Défis"));
}

TEST_F(SettingsTest, ButtonsAndNotesLeadFromPageToPage) {
  launch();
  tap("settings open button");
  EXPECT_EQ(Settings::type(), "fast");
  tap("Réglages");
  EXPECT_EQ(Settings::type(), "full");
  tap("Messages");
  EXPECT_TRUE(panel().newsIsVisible());
  tap("Réglages");  // in place of the messages
  EXPECT_EQ(Settings::type(), "full");
  EXPECT_FALSE(panel().newsIsVisible());
  tap("Réglages");
  // The type is checked before the tap: still "fast" in the second round means that the first
  // point did nothing. No frames run in between, so type() must tell where the panel is going as
  // soon as the finger is lifted.
  for (const Point at : {Point{518, 1000}, {100, 1100}}) {  // its edge does nothing
    EXPECT_EQ(Settings::type(), "fast");
    finger(Kind::TouchBegan, at);
    finger(Kind::TouchEnded, at);
  }
  EXPECT_EQ(Settings::type(), "close");

  // The panel number 99 comes along with the page and must not keep the messages from being shown.
  send(ShowSettingsNote({ShowSettingsNote::PAGE(ShowSettingsNote::NEWS), ShowSettingsNote::PANEL(99)}));
  EXPECT_TRUE(panel().newsIsVisible());
  send(ShowScreenNote("RankingScreen"));
  frames(1.5);
  EXPECT_EQ(Settings::type(), "close");
  EXPECT_FALSE(touchable("settings open button"));
}

TEST_F(SettingsTest, ALockedPanelClosesAndWaits) {
  launch();
  panel().showFullSettings();
  // The lock comes before a single frame of the opening has run, so the panel has to turn round
  // and close. Unlocking further down must give the button back at once, without frames.
  View::lockSettings(true);
  frames(1.4);
  EXPECT_EQ(Settings::type(), "close");
  EXPECT_FALSE(touchable("settings open button"));
  View::lockSettings(false);
  EXPECT_TRUE(touchable("settings open button"));
}

TEST_F(SettingsTest, MessagesStayUntilTheyAreOutOfSight) {
  launch();
  panel().showNews();
  frames(1.4);
  // Shortly after the closing begins the messages must still be seen, since the panel is on its
  // way out. When it opens again on the settings, they must be gone.
  send(ShowSettingsNote::closed());
  frames(0.05);
  EXPECT_TRUE(seesText(*stage_, "VOS MESSAGES"));
  frames(1.4);
  panel().showFullSettings();
  frames(1.4);
  EXPECT_FALSE(seesText(*stage_, "VOS MESSAGES"));
}

TEST_F(SettingsTest, APanelThatIsClosedUnderTheFingerStaysClosed) {
  launch();
  // The resting place of the tab, taken before the first drag. Comparing with it later shows
  // whether a broken-off drag has left the panel shifted.
  const double closed = touchPointOf(*stage_, "settings open button")->x;
  const Callback<> closers[] = {{game_.get(), [] { View::lockSettings(true); }},
                                {game_.get(), [] { send(ShowSettingsNote::closed()); }},
                                {game_.get(), [] { send(ShowScreenNote("StartScreen")); }}};
  for (const auto& close : closers) {
    finger(Kind::TouchBegan, *touchPointOf(*stage_, "settings open button"));
    finger(Kind::TouchMoved, {300, 568});
    // The panel is closed between two moves of the same touch. The rest of that touch, a move and
    // the lift, must neither pull it out again nor choose a new state.
    close();
    finger(Kind::TouchMoved, {100, 568});
    finger(Kind::TouchEnded, {100, 568});
    frames(1.4);
    // The first of the closers locks the panel, and the button has to be touchable again for its
    // place to be found below and in the next round.
    View::lockSettings(false);
    EXPECT_EQ(Settings::type(), "close");
    EXPECT_DOUBLE_EQ(touchPointOf(*stage_, "settings open button")->x, closed);
  }
}

TEST_F(SettingsTest, MarksWaitForTheTabAndGoWhenSeen) {
  launch();
  send(ShowScreenNote("RankingScreen"));
  frames(0.6);
  // Both marks are asked for while the ranking is shown, where the tab is absent. They have to be
  // remembered, because nothing asks for them again before the start screen appears.
  send(ShowExclamPointOnSettingsNote("badge", true));
  send(ShowExclamPointOnSettingsNote("news", true));
  EXPECT_EQ(marks(), 0);
  send(ShowScreenNote("StartScreen"));
  frames(0.6);
  EXPECT_EQ(marks(), 1);  // on the tab; the column is out of sight
  panel().showFastSettings();
  frames(1.4);
  // One on the tab, one for the badge and one for the news. Reading the messages takes the news
  // mark away and leaves two. With the badge mark the tab's own goes as well, hence 0 at the end.
  EXPECT_EQ(marks(), 3);
  tap("Messages");
  EXPECT_EQ(marks(), 2);
  send(ShowExclamPointOnSettingsNote("news", true));  // it is being read
  EXPECT_EQ(marks(), 2);
  send(ShowExclamPointOnSettingsNote("badge", false));
  EXPECT_EQ(marks(), 0);
}

// In the tutorial the first badge comes while the map is shown, with the phase that allows it.
TEST_F(SettingsTest, AMarkIsSeenAsSoonAsTheTutorialAllowsIt) {
  launch();
  // The same note is sent in two phases. In 21 it shows nothing, and in 22 it must show the mark
  // at once on the screen that is already there. The last call moves the shared tutorial past its
  // phases, so that it doesn't stay in 22.
  Tutorial::instance().begin(21);
  send(ShowScreenNote("StartScreen"));
  frames(0.6);
  send(ShowExclamPointOnSettingsNote("badge", true));
  EXPECT_EQ(marks(), 0);
  Tutorial::instance().begin(22);
  send(ShowExclamPointOnSettingsNote("badge", true));
  EXPECT_EQ(marks(), 1);
  Tutorial::instance().begin(TutorialStep::COUNT_PHASES);
}

TEST_F(SettingsTest, WithoutTheServerDuelAlertsStayAsTheyWere) {
  launch();
  // Clears what earlier steps may have left owing, so isOwed() below speaks of this tap alone.
  UpdatePlayerInfoCommand::forgetOwed();
  panel().showFullSettings();
  frames(1.4);
  tap("Alertes Défi");
  frames(3);
  // The tap should have switched the alerts off. As no server answers, the setting must be on
  // again after three seconds and the loading popup gone from the stage.
  EXPECT_TRUE(PlayerSettings::inst().get("notifications_defi"));
  EXPECT_FALSE(UpdatePlayerInfoCommand::isOwed());  // a new device would erase what the server knows
  EXPECT_FALSE(Core::getElement<BasePopup>("FastLoadingPopup")->asset()->stage());
}

TEST_F(SettingsTest, OnlyWhoIsLoggedInCanBeginAnewAndIsAskedFirst) {
  launch();
  panel().showFullSettings();
  frames(1.4);
  EXPECT_FALSE(touchable("RÉINITIALISATION"));
  const auto ear = make<Ear>();
  // The first answer closes the question and the second confirms it. The count is compared with 0
  // before either is given, so in the second round this also proves that closing the question sent
  // nothing.
  for (const char* answer : {"Fermer", "Réinitialiser"}) {
    panel().showFullSettings();
    frames(1.4);
    send(ServiceFBNote(Value::Map{{"inited", true}}));
    EXPECT_TRUE(touchable("DÉCONNEXION"));
    tap("RÉINITIALISATION");
    EXPECT_EQ(Settings::type(), "close");
    EXPECT_EQ(ear->resets, 0);
    tap(answer);
  }
  EXPECT_EQ(ear->resets, 1);
}

TEST_F(SettingsTest, TheMailKeepsEveryLineAndSign) {
  launch();
  panel().showFullSettings();
  frames(1.4);
  tap("VOTRE AVIS");
  ASSERT_EQ(opened_.size(), 1u);
  EXPECT_TRUE(opened_[0].starts_with("mailto:")) << opened_[0];
  // The parts are sought one by one because other lines stand between them. Line ends must arrive
  // as %0D%0A and accented letters as the percent signs of their UTF-8 bytes, as in %C3%A9 for é.
  for (const char* part : {"?subject=QUORBEL-Mobile%20feedback&body=Bonjour%2C%0D%0A%0D%0A",
                           "R%C3%A9solution%20%3A%20640x1136%0D%0A", "User%20ID%20%3A%20XXXX%0D%0A"})
    EXPECT_NE(opened_[0].find(part), std::string::npos) << part;
}

TEST_F(SettingsTest, TheGuideOpensWhereItIsToldAndCallsBackOnce) {
  launch();
  int calls = 0;
  const Callback<> closed{game_.get(), [&] { ++calls; }};
  const auto see = [&](Params data, const char* text) {
    send(ShowPopupNote("HowToPlayPopup", std::move(data)));
    frames(1.5);
    EXPECT_TRUE(seesText(*stage_, text)) << text;
    send(HidePopupNote("HowToPlayPopup"));
    frames(0.5);
  };
  see({HowToPlayParams::PAGE(5), HowToPlayParams::CLOSE_CALLBACK(closed)}, "Bienvenue dans le mode Défi");
  EXPECT_EQ(calls, 1);
  // These two openings bring no callback, so the count must stay at 1: the guide may not hold on
  // to the one from before. A page of -7 has to lead to the same text as 10.
  see({HowToPlayParams::PAGE(10)}, "À chaque question");
  see({HowToPlayParams::PAGE(-7)}, "À chaque question");  // as a link might try
  EXPECT_EQ(calls, 1);
}

}  // namespace
