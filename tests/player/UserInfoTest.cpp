/*
 * Takes a player's profile through social logins, edits, a logout and the server's record, and
 * checks what is kept, replaced or dropped. Store::forgetAll() followed by a new UserInfo stands
 * for a restart, so whatever the new object shows must have come from storage. The fixture holds
 * one fresh player and builds login data in which the id, first name and address can be varied one
 * by one.
 */
#include "player/UserInfo.h"

#include "core/Constants.h"
#include "device/Files.h"
#include "player/UpdatePlayerInfoCommand.h"
#include "support/DeviceTest.h"

using namespace quorbel;

namespace {

class UserInfoTest : public DeviceTest {
 protected:
  static Value login(const char* id, const char* firstName = "Anne", const char* email = "anne@example.org") {
    return Value::Map{{"uid", id},
                      {"accessToken", "secret-token"},
                      {"user", Value::Map{{"name", firstName + std::string(" Petit")},
                                          {"first_name", firstName},
                                          {"last_name", "Petit"},
                                          {"gender", "female"},
                                          {"email", email}}}};
  }
  std::shared_ptr<UserInfo> player_ = make<UserInfo>();
};

TEST_F(UserInfoTest, TheProfileSurvivesARestartAndTheTokenIsSealed) {
  EXPECT_FALSE(player_->hasData());
  EXPECT_EQ(player_->avatarStr(), "empty");
  player_->setFBinfo(login("7"));
  player_->name("Nana");
  player_->avatarIndex(3);
  player_->save();
  // The login carried the token and save() has written the profile, so npos here means that the
  // token doesn't stand in the file as plain text.
  EXPECT_EQ(Files::read(data_ + "/stores/userinfo.so.json").value().find("secret-token"), std::string::npos);

  // The JSON breaks off in the middle and the store's memory is dropped afterwards. The next
  // player must still find its profile, so loading can't rest on this file alone.
  Files::write(data_ + "/stores/userinfo.so.json", "{\"local\": ");  // damaged meanwhile
  Store::forgetAll();
  const auto again = make<UserInfo>();
  EXPECT_TRUE(again->hasData());
  EXPECT_EQ(again->name(), "Nana");
  // The login gave another last name. Once the player has chosen a name, surname() must answer
  // with that one too.
  EXPECT_EQ(again->surname(), "Nana");
  EXPECT_EQ(again->avatarStr(), Constants::AVATARS[3]);
  EXPECT_EQ(again->local().email, "anne@example.org");
  EXPECT_EQ(again->fbInfo()->toObject()["accessToken"].text(), "secret-token");
  again->avatarIndex(25);
  EXPECT_EQ(again->avatarIndex(), UserInfo::FB_AVATAR_ID);
}

TEST_F(UserInfoTest, ALaterSocialLoginReplacesTheProfileOnlyWhenItTellsSomethingNew) {
  // The same login again keeps the chosen name and saves nothing, while another first name,
  // address or id brings the login's own name back. With a bare id there is no name to take, so
  // the chosen one stays, yet a different id still counts as news.
  const struct {
    Value data;
    const char* name;
    bool isNews;
  } cases[] = {{login("7"), "Nana", false},
               {login("7", "Lou"), "Lou P.", true},
               {login("7", "Anne", "new@example.org"), "Anne P.", true},
               {login("8"), "Anne P.", true},
               {Value::Map{{"uid", "7"}}, "Nana", false},
               {Value::Map{{"uid", "8"}}, "Nana", true}};
  for (const auto& [data, name, isNews] : cases) {
    const auto player = make<UserInfo>();
    player->setFBinfo(login("7"), false);
    EXPECT_EQ(player->name(), "Anne P.");
    player->name("Nana");
    // The listener comes after the first login and the renaming, so the flag can be set by nothing
    // but the second login.
    bool saved = false;
    player->addEventListener(UserInfo::SAVE_DATA, {player.get(), [&] { saved = true; }});
    player->setFBinfo(data);
    EXPECT_EQ(player->name(), name) << data.json();
    EXPECT_EQ(saved, isNews) << data.json();
  }
}

TEST_F(UserInfoTest, EMailAndConsentStayWithWhoeverGaveThem) {
  player_->local().email = "anne@example.org";
  player_->local().subsNews = true;
  // The details are entered before an id is known, and the first id to log in receives them. It
  // comes twice to show that they outlast a second restart, and the other id comes last and must
  // find them empty.
  for (const auto& [id, isHers] : {std::pair{"7", true}, {"7", true}, {"8", false}}) {
    player_->reinit();
    Store::forgetAll();
    player_ = make<UserInfo>();
    player_->setFBinfo(Value::Map{{"uid", id}});
    EXPECT_EQ(player_->local().email, isHers ? "anne@example.org" : "");
    EXPECT_EQ(player_->local().subsNews, isHers);
  }
}

TEST_F(UserInfoTest, NothingOfTheFormerAccountStandsInTheNextOnesProfile) {
  Value anne = login("7");
  Value told = anne["user"];
  told.set("birthday", "12/31/1990");
  told.set("hometown", Value::Map{{"name", "Lyon, France"}});
  anne.set("user", told);
  player_->setFBinfo(anne);
  // The country is the part after the comma of the home town. It is checked here so that the
  // second login surely has something to clear.
  EXPECT_EQ(player_->local().country, "France");
  player_->setFBinfo(Value::parse(  // who shows neither his year of birth nor more than his town
      R"({"uid": "8", "user": {"first_name": "Hugo", "birthday": "05/14", "hometown": {"name": "Nice"}}})"));
  // The second login tells no gender, a birthday without a year and a town without a country.
  // These gaps must read as 0 or empty instead of showing the former account's values.
  EXPECT_EQ(player_->gender(), 0);
  EXPECT_EQ(player_->local().birthdate, "");
  EXPECT_EQ(player_->local().city, "Nice");
  EXPECT_EQ(player_->local().country, "");
}

TEST_F(UserInfoTest, ALogoutLeavesTheProfileButNotTheToken) {
  player_->setFBinfo(login("7"));
  player_->loggedOut();
  // Saving after the logout puts the profile without its token into storage, and forgetAll() then
  // makes the new player read that copy.
  player_->save();
  Store::forgetAll();
  const auto again = make<UserInfo>();
  EXPECT_EQ(again->name(), "Anne P.");
  EXPECT_TRUE(again->fbInfo()->toObject()["accessToken"].isNull());
}

TEST_F(UserInfoTest, TheServersCopyChangesNeitherNameNorAvatar) {
  player_->name("Nana");
  player_->avatarIndex(2);
  player_->fromGameObject(
      Value::Map{{"id", "12"}, {"name", "X"}, {"avatar", "y"}, {"email", ""}, {"subscription_tips", "1"}});
  // A null record follows the real one, and the checks below come after both, so it must neither
  // clear the id nor undo the consent taken from the text "1".
  player_->fromGameObject(Value());
  EXPECT_EQ(player_->userID(), "12");
  EXPECT_EQ(player_->name(), "Nana");
  EXPECT_EQ(player_->avatarStr(), Constants::AVATARS[2]);
  EXPECT_TRUE(player_->local().subsTips);
}

}  // namespace
