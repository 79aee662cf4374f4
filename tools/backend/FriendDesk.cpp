#include "backend/FriendDesk.h"

#include <functional>

namespace quorbel {

namespace {

// Calls with each player among the people of the social network.
Value::List each(Records& records, const Value& accounts, const std::function<int(int id)>& call) {
  Value::List done;
  for (const auto& account : accounts.list()) {
    const Value found = records.one("SELECT id FROM User WHERE account = ?", {account});
    if (!found.isNull()) done.push_back(Value::Map{{"id", call(int(found["id"].integer()))}});
  }
  return done;
}

}  // namespace

FriendDesk::FriendDesk(Records& records, NewsDesk& news, ChallengeDesk& challenges)
    : records_(records), news_(news), challenges_(challenges) {
  records_.ask(
      "CREATE TABLE IF NOT EXISTS Friend (user INTEGER, friend INTEGER, PRIMARY KEY (user, friend))");
}

Value FriendDesk::list(int user, bool withNetwork) {
  Value::List friends;
  for (const auto& row :
       records_.ask("SELECT id, account, profile, ?2 = '1' AND account IS NOT NULL AS known FROM User WHERE "
                    "id <> CAST(?1 "
                    "AS INTEGER) AND (known OR id IN (SELECT friend FROM Friend WHERE user = ?1))",
                    {user, withNetwork ? 1 : 0})) {
    const int id = int(row["id"].integer());
    const Value profile = Value::parse(row["profile"].text());
    friends.push_back(
        Value::Map{{"id", id},
                   {"name", profile["name"].text()},
                   {"avatar", profile["avatar"].text()},
                   {"facebook_id", row["account"].text()},
                   {"fb_friend", row["known"]},
                   {"reserve_expiration_timeout", challenges_.secondsReserved(user, id)},
                   {"has_defense_challenge", challenges_.secondsReserved(id, user) > 0 ? 1 : 0}});
  }
  return friends;
}

Value FriendDesk::add(int user, const Value& request) {
  const Value found = records_.one("SELECT id FROM User WHERE id = ?", {request["friend_id"]});
  const bool known = !found.isNull() && found["id"].integer() != user;
  if (known) records_.ask("INSERT OR IGNORE INTO Friend VALUES (?, ?)", {user, found["id"]});
  return Value::Map{{"result", known}};
}

Value FriendDesk::remove(int user, const Value& request) {
  records_.ask("DELETE FROM Friend WHERE user = ? AND friend = ?", {user, request["friend_id"]});
  return Value::Map{{"result", true}};
}

Value FriendDesk::give(int user, const Value& request) {
  return each(records_, request["facebook_ids"], [&](int id) { return news_.giveCredit(user, id); });
}

Value FriendDesk::ask(int user, const Value& request) {
  return each(records_, request["facebook_ids"], [&](int id) { return news_.askForCredit(user, id); });
}

}  // namespace quorbel
