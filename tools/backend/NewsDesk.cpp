#include "backend/NewsDesk.h"

#include <ctime>
#include <limits>

#include "app/links/OpenScreenCommand.h"
#include "backend/dayOf.h"
#include "core/TextUtils.h"
#include "device/Utf8.h"
#include "device/contains.h"
#include "news/NewsText.h"
#include "stage/TextRun.h"

namespace quorbel {

namespace {

constexpr int PAGE = 20, DAY = 24 * 3600;

constexpr int KINDS[] = {NewsDesk::APP_UPDATED,
                         NewsDesk::CREDIT_ASKED,
                         NewsDesk::CREDIT_CONFIRMED,
                         NewsDesk::NEWS,
                         NewsDesk::GIFT,
                         NewsDesk::DUEL_FOR_DEFENDER,
                         NewsDesk::DUEL_FOR_ATTACKER,
                         NewsDesk::DUEL_RESERVED,
                         NewsDesk::REVENGE_REFUSED};
constexpr int READABLE = 120;  // characters of an announcement; more are too small on a phone

// As players read it.
std::string withoutTags(const std::string& text) {
  std::string shown;
  for (const auto& run : TextRun::read(cleanServerText(text), true, false, false))
    shown += run.text + (run.next == TextRun::Next::SameWord ? "" : " ");
  return TextUtils::trimmed(shown);
}

std::int64_t number(const std::map<std::string, std::string>& query, const char* name) {
  const auto found = query.find(name);
  return found == query.end() ? -1 : Value(found->second).integer(-1);
}

}  // namespace

NewsDesk::NewsDesk(Records& records) : records_(records) {
  for (const char* table :
       {"Event (id INTEGER PRIMARY KEY AUTOINCREMENT, type INTEGER, user INTEGER, data TEXT,"
        " created_at INTEGER, viewed INTEGER DEFAULT 0)",
        "CreditRequest (id INTEGER PRIMARY KEY, user INTEGER, friend INTEGER, confirmed INTEGER DEFAULT 0)",
        "DailyVisit (user INTEGER PRIMARY KEY, time INTEGER)"}) {
    records_.ask(std::string("CREATE TABLE IF NOT EXISTS ") + table);
  }
}

int NewsDesk::publish(int type, const Value& data, int user) {
  records_.ask(
      "INSERT INTO Event (type, user, data, created_at) VALUES (?, ?, ?, ?)",
      {type, user, data.isMap() ? data : Value(Value::Map{}), Value(std::int64_t(std::time(nullptr)))});
  return int(records_.one("SELECT max(id) AS id FROM Event")["id"].integer());
}

std::string NewsDesk::mistakeIn(const Value& event) {
  const int type = int(event["type"].integer());
  const Value &data = event["data"], &user = event["user"], &screen = data["openscreen"];
  if (!contains(KINDS, type)) return "There is no event of the type " + event["type"].json();
  if (!user.isNull() && user != Value(0) && records_.one("SELECT id FROM User WHERE id = ?", {user}).isNull())
    return "There is no player " + user.json();
  if (type != APP_UPDATED && type != NEWS) return "";
  const std::string text = withoutTags(data["text"].text());
  if (text.empty()) return "Its data has no text";
  if (const int length = Utf8::length(text); length > READABLE)
    return "The text has " + std::to_string(length) + " characters, " + std::to_string(READABLE) +
           " are readable";
  if (!screen.isNull() && !OpenScreenCommand::knows(screen["name"].text()))
    return "It opens no screen of the game: " + screen.json();
  return "";
}

// A page of what happened after the events that the player has, or before them. Events for everybody and his
// own are counted apart.
Value NewsDesk::events(int user, const std::map<std::string, std::string>& query) {
  const bool before = number(query, "before") == 1;
  const std::int64_t shared = number(query, "last_public_event_id"),
                     own = number(query, "last_private_event_id");
  // Who has none yet gets the newest; who has some gets the next ones, so that none is left out.
  const bool newestFirst = before || shared < 0;
  const std::string side = std::string("id ") + (before ? "<" : ">") + " CAST(? AS INTEGER)";
  const auto limit = [before](std::int64_t last) {
    return Value(before && last < 0 ? std::numeric_limits<std::int64_t>::max() : last);
  };
  Value::List list;
  for (const auto& row : records_.ask("SELECT * FROM Event WHERE (user = 0 AND " + side +
                                          ") OR (user > 0 AND user = ? AND " + side + ") ORDER BY id " +
                                          (newestFirst ? "DESC" : "ASC") + " LIMIT " + std::to_string(PAGE),
                                      {limit(shared), user, limit(own)})) {
    list.push_back(Value::Map{{"id", row["id"]},
                              {"type", row["type"]},
                              {"data", Value::parse(row["data"].text())},
                              {"created_at", row["created_at"]}});
  }
  return list;
}

Value NewsDesk::viewed(int user, int event) {
  records_.ask("UPDATE Event SET viewed = viewed + 1 WHERE id = ? AND user = ?", {event, user});
  return Value::Map{{"result", true}};
}

std::string NewsDesk::nameOf(int user) {
  const Value profile =
      Value::parse(records_.one("SELECT profile FROM User WHERE id = ?", {user})["profile"].text());
  return profile["name"].text();
}

int NewsDesk::askForCredit(int user, int friendId) {
  records_.ask("INSERT INTO CreditRequest (user, friend) VALUES (?, ?)", {user, friendId});
  const int id = int(records_.one("SELECT max(id) AS id FROM CreditRequest")["id"].integer());
  publish(CREDIT_ASKED, Value::Map{{"opponent_name", nameOf(user)}, {"credit_request_id", id}}, friendId);
  return id;
}

int NewsDesk::giveCredit(int user, int friendId) {
  return publish(GIFT, Value::Map{{"opponent_name", nameOf(user)}}, friendId);
}

// However often the friend confirms, one credit is on its way.
Value NewsDesk::confirm(int user, const Value& ids) {
  for (const auto& id : ids.list()) {
    const Value request =
        records_.one("SELECT * FROM CreditRequest WHERE id = ? AND friend = ? AND confirmed = 0", {id, user});
    if (request.isNull()) continue;
    records_.ask("UPDATE CreditRequest SET confirmed = 1 WHERE id = ?", {id});
    publish(CREDIT_CONFIRMED, Value::Map{{"opponent_name", nameOf(user)}}, int(request["user"].integer()));
  }
  return Value::Map{{"result", true}};
}

int NewsDesk::dailyStatus(int user) {
  const std::int64_t now = std::time(nullptr) + std::int64_t(days_) * DAY;
  const Value last = records_.one("SELECT time FROM DailyVisit WHERE user = ?", {user});
  records_.ask("INSERT OR REPLACE INTO DailyVisit VALUES (?, ?)", {user, Value(now)});
  return last.isNull() ? 1 : dailyStatus(last["time"].integer(), now);
}

int NewsDesk::dailyStatus(std::int64_t last, std::int64_t now) {
  const std::int64_t days = dayOf(now) - dayOf(last);
  if (days <= 0) return 0;
  return days == 1 || now - last < 2 * DAY ? 1 : 2;
}

}  // namespace quorbel
