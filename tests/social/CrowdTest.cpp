#include "backend/Crowd.h"

#include <gtest/gtest.h>

#include "backend/PlayerDesk.h"
#include "social/network/NetworkPeople.h"

namespace quorbel {
namespace {

TEST(CrowdTest, NobodyMeetsWhoHasGivenWayToARealPlayer) {
  Records records(":memory:");
  PlayerDesk players(records);
  NewsDesk news(records);
  RankingDesk ranking(records);
  ChallengeDesk duels(records, news, ranking);
  FriendDesk friends(records, news, duels);
  Crowd crowd(records, news, duels, "build/assets/database");
  crowd.settle();
  const int all = int(std::size(NETWORK_PEOPLE)), user = int(players.newUser()["id"].integer());
  for (int id = 1; id <= all; ++id) {
    friends.add(user, Value::Map{{"friend_id", id}});
    ranking.winDuel(id, 100, 1);
    crowd.recordDefence(user);
  }
  for (const auto& person : NETWORK_PEOPLE)
    if (person.id != std::string("zoe")) crowd.giveWay(person.id);
  crowd.recordDefence(user);  // chance may have passed her over before
  crowd.visit(user);

  const std::string left = "Zoé Blanc";
  EXPECT_EQ(duels.startRandom(user)["challenge"]["defender_name"].text(), left);
  EXPECT_EQ(news.events(user, {}).at(0)["data"]["challenge"]["defender_name"].text(), left);
  for (const Value& list : {friends.list(user, true), ranking.table(user, {})}) {
    ASSERT_EQ(list.list().size(), 1u);
    EXPECT_EQ(list.at(0)["name"].text(), left);
  }
}

}  // namespace
}  // namespace quorbel
