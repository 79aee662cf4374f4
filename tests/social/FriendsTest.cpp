#include "social/Friends.h"

#include <gmock/gmock.h>

#include "server/ServerTest.h"
#include "server/Services.h"
#include "support/ScriptedSocialNetwork.h"

namespace quorbel {
namespace {

class FriendsTest : public ServerTest {
 protected:
  FriendsTest() {
    for (const char* type : {Friends::NO_FB_LOGIN, Friends::FRIENDS_ERROR, Friends::APP_FRIENDS_UPDATED,
                             Friends::FB_FRIENDS_UPDATED})
      friends_.addEventListener(type, listener_->notes<const Event&>(type));
  }
  // What the server answers, and what is known afterwards.
  std::vector<std::string> load(const std::string& reply) {
    backend_.say("user/getFriends", reply);
    const auto heard = listener_->log.size();
    friends_.updateInternal();
    EXPECT_TRUE(waitFor([&] { return listener_->log.size() > heard; }));
    EXPECT_EQ(listener_->log.back(), Friends::APP_FRIENDS_UPDATED);
    std::vector<std::string> names;
    for (const auto& one : friends_.friendsAll()) names.push_back(one->name());
    return names;
  }
  static PlayerRef person(const std::string& id, const std::string& socialID) {
    const auto made = make<RemoteUserInfo>();
    made->userID(id);
    made->facebook_id(socialID);
    return made;
  }

  Friends& friends_ = Friends::instance();
};

using Names = std::vector<std::string>;

TEST_F(FriendsTest, TheServersListReplacesTheOneKnownUnlessItFailed) {
  EXPECT_FALSE(friends_.hasFriendsAllInfo());
  const Names sorted{"Alice", "bob", "claire", "Émile"};
  EXPECT_EQ(
      load(R"({"data": [{"id": 1, "name": "bob"}, {"id": 2, "name": "Émile"}, {"id": 3, "name": "Alice"},
                              {"id": 4, "name": "claire", "reserve_expiration_timeout": 30}]})"),
      sorted);
  EXPECT_TRUE(friends_.hasFriendsAllInfo());
  const auto claire = friends_.friendsAll()[2];
  EXPECT_FALSE(claire->canPlayMultiplayer());
  Clock::advance(30000);
  EXPECT_TRUE(claire->canPlayMultiplayer());
  for (const char* failure : {R"({"error": "x"})", R"({"data": null})", "<html>"})
    EXPECT_EQ(load(failure), sorted);
  EXPECT_EQ(load(R"({"data": []})"), Names());
}

TEST_F(FriendsTest, ALateAnswerStillCounts) {
  backend_.say("user/getFriends", R"({"data": [{"id": 1, "name": "bob"}]})");
  backend_.mood("user/getFriends", Backend::Mood::Slow, 1, 300);
  friends_.updateInternal();
  ASSERT_TRUE(waitFor([&] { return !backend_.requests("user/getFriends").empty(); }));
  Clock::advance(15000);
  ASSERT_TRUE(waitFor([&] { return listener_->log.size() == 2; }));
  EXPECT_THAT(listener_->log, testing::ElementsAre(Friends::FRIENDS_ERROR, Friends::APP_FRIENDS_UPDATED));
  EXPECT_EQ(friends_.friendsAll().size(), 1u);
}

TEST_F(FriendsTest, WhoIsKnownToTheNetworkIsToldApartByItsID) {
  load(R"({"data": [{"id": 5, "name": "a", "facebook_id": "11"}, {"id": 6, "name": "b"}]})");
  const struct {
    const char *id, *socialID;
    bool isFriend;
  } cases[] = {{"5", "10", false}, {"5", "", true}, {"9", "11", true}, {"6", "10", true}, {"9", "", false}};
  for (const auto& [id, socialID, isFriend] : cases)
    EXPECT_EQ(friends_.isFriend(*person(id, socialID)), isFriend) << id << " " << socialID;
}

TEST_F(FriendsTest, FriendshipsBeginOnlyWithTheServersConsentAndEndAtOnce) {
  load(R"({"data": [{"id": 5, "name": "a"}]})");
  for (const bool agrees : {false, true}) {
    backend_.say("user/addFriend",
                 agrees ? R"({"data": {"result": true}})" : R"({"data": {"result": false}})");
    std::optional<bool> added;
    friends_.addFriend(person("7", ""), {listener_.get(), [&](bool answer) { added = answer; }});
    ASSERT_TRUE(waitFor([&] { return added.has_value(); }));
    EXPECT_EQ(*added, agrees);
    EXPECT_EQ(friends_.isFriendByID("7"), agrees);
  }
  friends_.removeFriend("7");
  EXPECT_FALSE(friends_.isFriendByID("7"));
  EXPECT_TRUE(waitFor([&] { return backend_.requests("user/removeFriend").size() == 1; }));
  EXPECT_EQ(Value::parse(backend_.requests("user/removeFriend")[0].body)["friend_id"].text(), "7");
}

TEST_F(FriendsTest, TheNetworksFriendsNeedALogin) {
  friends_.update();
  auto& network = ScriptedSocialNetwork::install();
  network.current = network.account("zoe");
  Services::getInstance().checkFBloginStatus();
  const struct {
    const char *answer, *event;
    std::size_t known;
  } cases[] = {{R"({"data": [{"id": "1", "name": "Bruno B"}, {"id": "2", "first_name": "Anna"}]})",
                Friends::FB_FRIENDS_UPDATED, 2},
               {R"({"data": []})", Friends::FB_FRIENDS_UPDATED, 2},
               {R"({"error": {"code": 190}})", Friends::FRIENDS_ERROR, 2},
               {R"([{"id": "3", "name": "Carla"}])", Friends::FB_FRIENDS_UPDATED, 1}};
  for (const auto& [answer, event, known] : cases) {
    network.friends = Value::parse(answer);
    friends_.update();
    pass(1);
    EXPECT_EQ(listener_->log.back(), event) << answer;
    EXPECT_EQ(friends_.friendsFB().size(), known) << answer;
  }
  EXPECT_EQ(listener_->log.front(), Friends::NO_FB_LOGIN);
}

TEST_F(FriendsTest, WhoeverPlaysNextDoesNotSeeTheFormerPlayersFriends) {
  auto& network = ScriptedSocialNetwork::install();
  network.current = network.account("zoe");
  Services::getInstance().checkFBloginStatus();
  network.friends = Value::parse(R"({"data": [{"id": "1", "name": "Bruno B"}]})");
  friends_.update();
  pass(1);
  EXPECT_EQ(friends_.friendsFB().size(), 1u);
  EXPECT_EQ(load(R"({"data": [{"id": 5, "name": "a"}]})"), Names{"a"});

  network.current = network.account("camille");
  network.friends = Value::parse(R"({"data": []})");
  friends_.update();
  pass(1);
  EXPECT_TRUE(friends_.friendsFB().empty());
  Services::getInstance().reinit();
  EXPECT_FALSE(friends_.hasFriendsAllInfo());
  EXPECT_EQ(load(R"({"error": "x"})"), Names());
}

TEST_F(FriendsTest, AListThatComesTooLateIsNobodyElses) {
  auto& services = Services::getInstance();
  services.initUserID();
  ASSERT_TRUE(waitFor([&] { return services.hasAuthToken(); }));
  backend_.say("user/getFriends", R"({"data": [{"id": 5, "name": "friend of the first"}]})");
  backend_.mood("user/getFriends", Backend::Mood::Slow, 1, 500);
  friends_.updateInternal();
  ASSERT_TRUE(waitFor([&] { return !backend_.requests("user/getFriends").empty(); }));
  services.reinit();
  ASSERT_TRUE(waitFor([&] { return services.hasAuthToken(); }));
  ASSERT_TRUE(waitFor([&] { return !listener_->log.empty(); }));
  EXPECT_TRUE(friends_.friendsAll().empty());
  EXPECT_FALSE(friends_.hasFriendsAllInfo());
}

}  // namespace
}  // namespace quorbel
