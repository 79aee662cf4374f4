/*
 * Sends and fetches the player's profile through the two commands and checks which side wins where
 * the device and the server differ. Saving a change makes it owed to the server, and wasSent()
 * turns true only when an update that covers it has succeeded. GetPlayerInfoCommand sends what is
 * still owed, so fetching doesn't overwrite it.
 */
#include "core/Constants.h"
#include "core/Core.h"
#include "core/NavigationNotes.h"
#include "core/PlayerSettings.h"
#include "player/GetPlayerInfoCommand.h"
#include "player/UpdatePlayerInfoCommand.h"
#include "player/UserInfo.h"
#include "server/ServerTest.h"
#include "server/Services.h"

namespace quorbel {

namespace {

struct ProfileOnServerTest : ServerTest {
  // Notes the names of the popups that are asked for, so a test can tell whether the player would
  // have been told something.
  struct Ear : Core {
    void build() override {
      listen([this](const ShowPopupNote& note) { popups.push_back(note.popupName); });
    }
    std::vector<std::string> popups;
  };
  // The commands act for a known user, so each test starts only when the login has brought a
  // token.
  ProfileOnServerTest() {
    Services::getInstance().initUserID();
    EXPECT_TRUE(waitFor([] { return Services::getInstance().hasAuthToken(); }));
  }
  // The backend holds the profile as JSON text within the user's record, so it has to be parsed by
  // itself.
  Value remote() {
    return Value::parse(backend_.user(Services::getInstance().userIntID())["profile"].text());
  }
  void send(bool expected, bool tellsPlayer = false) {
    // Stays empty until the callback runs, which tells an answer of false from no answer at all.
    std::optional<bool> arrived;
    Core::runCommand<UpdatePlayerInfoCommand>(UpdatePlayerInfoCommand::Bag{
        .callback = {listener_.get(), [&](bool v) { arrived = v; }}, .tellsPlayer = tellsPlayer});
    ASSERT_TRUE(waitFor([&] { return arrived.has_value(); }));
    EXPECT_EQ(*arrived, expected);
    EXPECT_EQ(UpdatePlayerInfoCommand::wasSent(), expected);
  }
  std::shared_ptr<UserInfo> player_ = UserInfo::instance();
  std::shared_ptr<Ear> ear_ = make<Ear>();
};

}  // namespace

TEST_F(ProfileOnServerTest, WhatWasChangedWithoutAConnectionIsNotUndoneByTheServersCopy) {
  player_->name("Zoé");
  player_->local().email = "old@exemple.fr";
  player_->save();
  send(true);
  player_->local().email = "new@exemple.fr";
  player_->save();
  backend_.mood("user/update", Backend::Mood::Lost);
  // Although the player may be told, a lost connection brings no popup: the change simply stays
  // owed.
  send(false, true);
  EXPECT_TRUE(ear_->popups.empty());

  Core::runCommand<GetPlayerInfoCommand>();  // as at the next start
  ASSERT_TRUE(waitFor([] { return UpdatePlayerInfoCommand::wasSent(); }));
  EXPECT_EQ(player_->local().email, "new@exemple.fr");
  EXPECT_EQ(remote()["email"].text(), "new@exemple.fr");
}

// After a social login on another device: the account has an e-mail already, and the name of the network is
// new.
TEST_F(ProfileOnServerTest, AnAccountOnANewDeviceKeepsWhatTheServerKnows) {
  player_->local().email = "zoe@exemple.fr";
  player_->local().subsTips = true;
  player_->save();
  send(true);
  // Empties what the device knows, as on a new one. The forgotten debt matters: otherwise the
  // empty e-mail would count as a change made here.
  player_->local().email.clear();
  player_->local().subsTips = false;
  player_->name("Zoé M.");
  UpdatePlayerInfoCommand::forgetOwed();
  // After this the two sides are merged: the e-mail and the consent come down from the server, and
  // the new name goes up.
  player_->save(true);
  Core::runCommand<GetPlayerInfoCommand>();
  ASSERT_TRUE(waitFor([] { return UpdatePlayerInfoCommand::wasSent(); }));
  EXPECT_EQ(player_->local().email, "zoe@exemple.fr");
  EXPECT_EQ(remote()["email"].text(), "zoe@exemple.fr");
  EXPECT_EQ(remote()["subscription_tips"].integer(), 1);
  EXPECT_EQ(remote()["name"].text(), "Zoé M.");
}

TEST_F(ProfileOnServerTest, WhatTheServerToldIsStillKnownWithoutAConnection) {
  player_->name("Zoé");
  player_->local().email = "zoe@exemple.fr";
  player_->save();
  send(true);
  // Cleared in memory only, without saving, so it has to come back from the server.
  player_->local().email.clear();
  bool arrived = false;
  Core::runCommand<GetPlayerInfoCommand>(Callback<bool>(listener_.get(), [&](bool v) { arrived = v; }));
  ASSERT_TRUE(waitFor([&] { return arrived; }));
  // A second UserInfo reads what is stored and not what player_ holds.
  EXPECT_EQ(make<UserInfo>()->local().email, "zoe@exemple.fr");  // as after a restart
}

TEST_F(ProfileOnServerTest, SwitchingAlertsDoesNotBringAWithdrawnConsentBack) {
  player_->name("Zoé");
  player_->local().subsNews = true;
  player_->save();
  send(true);
  player_->local().subsNews = false;
  player_->save();
  bool arrived = false;
  // The server still has the consent from the first send. An update of the notifications alone
  // must not take it over from there, as it was withdrawn here since.
  Core::runCommand<UpdatePlayerInfoCommand>(UpdatePlayerInfoCommand::Bag{
      .callback = {listener_.get(), [&](bool v) { arrived = v; }}, .onlyNotifications = true});
  ASSERT_TRUE(waitFor([&] { return arrived; }));
  EXPECT_FALSE(player_->local().subsNews);
}

TEST_F(ProfileOnServerTest, AlertsStayOffOnAnotherDevice) {
  constexpr const char* ALERTS = Constants::SETTINGS_DEFI_NOTIFICATION;
  player_->name("Zoé");
  // Set before saving, so that it goes to the server together with the profile.
  PlayerSettings::inst().set(ALERTS, false);
  player_->save();
  send(true);
  PlayerSettings::inst().set(ALERTS, true);  // as it is there at first
  bool arrived = false;
  Core::runCommand<GetPlayerInfoCommand>(Callback<bool>(listener_.get(), [&](bool v) { arrived = v; }));
  ASSERT_TRUE(waitFor([&] { return arrived; }));
  EXPECT_FALSE(PlayerSettings::inst().get(ALERTS));
}

TEST_F(ProfileOnServerTest, ALateAnswerDoesNotUndoWhatWasChangedMeanwhile) {
  player_->name("Zoé");
  player_->local().subsNews = true;
  player_->save();
  bool answered = false;
  Core::runCommand<UpdatePlayerInfoCommand>(
      UpdatePlayerInfoCommand::Bag{.callback = {listener_.get(), [&] { answered = true; }}});
  // Changed after the command has started and before its answer is awaited. The answer belongs to
  // the older state, so it must neither restore the consent nor mark the newer change as sent.
  player_->local().subsNews = false;
  player_->save();
  ASSERT_TRUE(waitFor([&] { return answered; }));
  EXPECT_FALSE(player_->local().subsNews);
  EXPECT_FALSE(UpdatePlayerInfoCommand::wasSent());
}

TEST_F(ProfileOnServerTest, ThePlayerHearsOnceThatHisProfileWasRefused) {
  player_->name("Zoé");
  player_->save();
  // Both of the next two sends are refused. Only the first asks for the player to be told, so
  // there is one popup and not two.
  backend_.mood("user/update", Backend::Mood::Error, 2);
  send(false, true);
  EXPECT_EQ(ear_->popups, std::vector<std::string>{"BottomPopup"});
  send(false);
  EXPECT_EQ(ear_->popups.size(), 1u);
  EXPECT_EQ(player_->name(), "Zoé");
  // A page put in by a hotel's network makes the send fail too, but isn't a refusal by the server,
  // so no popup follows even with tellsPlayer.
  backend_.say("user/update", "<html>Wi-Fi de l'hôtel</html>");  // not of the server
  send(false, true);
  EXPECT_EQ(ear_->popups.size(), 1u);
}

}  // namespace quorbel
