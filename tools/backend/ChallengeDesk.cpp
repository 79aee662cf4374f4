/*
 * Keeps the duels as rows of one table and moves them from state to state. A defence is recorded
 * as open or reserved, start() lets an attacker take it, and finish() settles it, pays both sides
 * through the ranking and tells them through the news. There is no timer: the methods that depend
 * on deadlines call letGo() first, which frees whatever has run out. Repeated requests are
 * recognised by what is already stored, so a lost answer can be asked for again without a second
 * duel or prize.
 */
#include "backend/ChallengeDesk.h"

#include <ctime>
#include <utility>

namespace quorbel {

namespace {

// Stored in the column `type`, and also the index into PATIENCE. Some of the SQL writes these
// numbers out, so they must not change on their own.
constexpr int DEFAULT = 0, FOR_A_FRIEND = 1, REVENGE = 2;
constexpr int RECORD_A_DEFENCE = 1, ATTACK = 2;  // what a player who looks for a duel is told to do
constexpr int ENOUGH_WAITING = 5, MOST_POINTS = 30, THEMES = 4, SIDES = 2;
constexpr int HOUR = 3600, RESERVATION = 24 * HOUR;
// Seconds that an attacker has, by the type of the duel.
constexpr int PATIENCE[] = {2 * HOUR, RESERVATION, 7 * RESERVATION};
constexpr int CANNOT_BE_CHALLENGED = 2;

int number(const Value& row, const char* name) { return int(row[name].integer()); }

// Builds the form in which a single item is refused: refusal("id") gives {"error": {"data": {"id":
// [{"error": 1}]}}}.
Value refusal(const char* field, int code = 1) {
  const Value::List codes{Value::Map{{"error", code}}};
  return Value::Map{{"error", Value::Map{{"data", Value::Map{{field, codes}}}}}};
}

// What a duel brings to each side. A tie goes to the defender.
Value scoreOf(const Value& row, bool ofDefender) {
  const int defender = number(row, "defender_score"), attacker = number(row, "attacker_score");
  const bool defended = defender >= attacker, won = defended == ofDefender;
  const int own = ofDefender ? defender : attacker;
  // The loser keeps his own points, the winner gets a bonus and the points of both. With 20 for
  // the defender and 25 for the attacker, the attacker gets 300 + 45 = 345 and an armchair, the
  // defender 20. At 20 to 20 the defender gets 140 and the attacker 20.
  const int points = !won ? own : (ofDefender ? 100 : 300) + defender + attacker;
  return Value::Map{{"points", points}, {"armchairs", won && !ofDefender ? 1 : 0}};
}

}  // namespace

ChallengeDesk::ChallengeDesk(Records& records, NewsDesk& news, RankingDesk& ranking)
    : records_(records), news_(news), ranking_(ranking) {
  // `own_id` is the defender's own number for his defence, `attacker` is 0 while nobody is meant,
  // `since` is when the duel was last reserved or taken, and `viewed` is a time, not a flag.
  records_.ask(
      "CREATE TABLE IF NOT EXISTS Challenge (id INTEGER PRIMARY KEY AUTOINCREMENT, type INTEGER,"
      " parent_id INTEGER, own_id INTEGER, defender INTEGER, attacker INTEGER, defender_score INTEGER,"
      " attacker_score INTEGER DEFAULT 0, defender_theme_id INTEGER, attacker_theme_id INTEGER, themes TEXT,"
      " state INTEGER, since INTEGER, created_at INTEGER, completed_at INTEGER DEFAULT 0,"
      " viewed INTEGER DEFAULT 0)");
}

// Deadlines are measured with this clock, so secondsPass() makes all stored duels older at once.
std::int64_t ChallengeDesk::now() const { return std::time(nullptr) + passed_; }

// Others get a copy of the defence: the attacker may have played without a network, and then his score still
// counts. Only a revenge is for nobody else.
void ChallengeDesk::letGo() {
  // At most one sweep for each second of this clock. secondsPass() moves the clock, so the next
  // call sweeps again.
  if (std::exchange(looked_, now()) == now()) return;  // who has many friends asks for each of them
  for (const auto& row : records_.ask("SELECT * FROM Challenge WHERE state IN (1, 2)")) {
    const int type = number(row, "type");
    // A duel that is exactly as old as its patience is still kept.
    if (row["since"].integer() >= now() - PATIENCE[type]) continue;
    records_.ask("UPDATE Challenge SET state = ? WHERE id = ?", {LEFT, row["id"]});
    if (type == REVENGE) {
      tellRefused(row);
      continue;
    }
    const std::string same =
        "own_id, defender, defender_score, defender_theme_id, attacker_theme_id, themes, since, created_at";
    // The copy is an open duel of the default type without attacker or parent. It keeps defender,
    // own_id and themes, by which startRandom() recognises a duel that the same attacker has had
    // before.
    records_.ask("INSERT INTO Challenge (type, parent_id, attacker, state, " + same +
                     ") SELECT 0, 0, 0, 0, " + same + " FROM Challenge WHERE id = ?",
                 {row["id"]});
  }
}

void ChallengeDesk::tellRefused(const Value& revenge) {
  news_.publish(NewsDesk::REVENGE_REFUSED, Value::Map{{"challenge", describe(revenge)}},
                number(revenge, "defender"));
}

Value ChallengeDesk::find(int id) { return records_.one("SELECT * FROM Challenge WHERE id = ?", {id}); }

// The first answer may have been lost on its way: for a while the result is told again.
bool ChallengeDesk::wasSeen(const Value& row) const {
  const std::int64_t told = row["viewed"].integer();
  return told && told < now() - PATIENCE[REVENGE];
}

Value ChallengeDesk::describe(const Value& row) {
  Value told = Value::Map{{"id", row["id"]},
                          {"type", row["type"]},
                          {"parent_id", row["parent_id"]},
                          {"created_at", row["created_at"]},
                          {"completed_at", row["completed_at"]},
                          {"defender_theme_id", row["defender_theme_id"]},
                          {"attacker_theme_id", row["attacker_theme_id"]},
                          {"themes_ids", Value::parse(row["themes"].text())},
                          {"viewed_by_user", wasSeen(row) ? 1 : 0}};
  for (const std::string side : {"defender", "attacker"}) {
    const Value user = records_.one("SELECT * FROM User WHERE id = ?", {row[side]});
    if (user.isNull()) continue;
    const Value profile = Value::parse(user["profile"].text());
    told.set(side + "_id", user["id"]);
    told.set(side + "_name", profile["name"].text());
    told.set(side + "_avatar", profile["avatar"].text());
    told.set(side + "_facebook_id", user["account"].text());
    told.set(side + "_score", row[side + "_score"]);
  }
  // Before the duel is done, neither the verdict nor a revenge is told. This also ends the
  // recursion below: the revenge found there has state 1, so its own description stops here.
  if (number(row, "state") != DONE) return told;
  told.set("is_defended", number(row, "defender_score") >= number(row, "attacker_score") ? 1 : 0);
  const Value revenge =
      records_.one("SELECT * FROM Challenge WHERE type = 2 AND parent_id = ? AND state = 1", {row["id"]});
  if (!revenge.isNull()) told.set("revenge", describe(revenge));
  return told;
}

// Who has attacked more often than defended records a defence next, unless too many of his are waiting.
Value ChallengeDesk::startRandom(int user) {
  letGo();
  // Only duels of the default type count here. An attack counts from the moment it is taken, even
  // if it was never finished; `waiting` are his defences that are still open.
  const Value played = records_.one(
      "SELECT coalesce(sum(defender = ?1), 0) AS defences, coalesce(sum(attacker = ?1 AND state > 1), 0) AS "
      "attacks, coalesce(sum(defender = ?1 AND state = 0), 0) AS waiting FROM Challenge WHERE type = 0",
      {user});
  if (number(played, "attacks") > number(played, "defences") && number(played, "waiting") < ENOUGH_WAITING)
    return Value::Map{{"type", RECORD_A_DEFENCE}};
  // What he has played, refused or let pass may be there again, as a copy.
  const auto anybody = [&] {
    // Offers the oldest open defence of somebody else, unless this user is already the attacker in
    // a row with the same defender, own_id and themes.
    return records_.one(
        "SELECT id FROM Challenge AS free WHERE state = 0 AND defender <> ?1 + 0 AND NOT EXISTS (SELECT 1 "
        "FROM Challenge WHERE attacker = ?1 + 0 AND defender = free.defender AND own_id = free.own_id AND "
        "themes = free.themes) ORDER BY id",
        {user});
  };
  Value found = anybody();
  if (found.isNull()) {
    // The callback may record a defence, so the search is repeated once. If it does nothing, the
    // second search fails as well and the cases below decide.
    nobodyWaits(user);
    found = anybody();
  }
  // start() also takes the duel for the user, so asking for a random one already reserves it.
  if (!found.isNull())
    return Value::Map{{"type", ATTACK}, {"challenge", start(user, number(found, "id"))["challenge"]}};
  // With no duel to attack he is asked for a defence, even if he has recorded enough of them,
  // until five are waiting. After that he gets an attack with false for the challenge.
  if (number(played, "waiting") < ENOUGH_WAITING) return Value::Map{{"type", RECORD_A_DEFENCE}};
  return Value::Map{{"type", ATTACK}, {"challenge", false}};
}

Value ChallengeDesk::start(int user, int id) {
  letGo();
  const Value row = find(id);
  const int state = number(row, "state"), attacker = number(row, "attacker");
  // An open duel is for anybody. One that is reserved, taken or left is only for its attacker, who
  // may thus start again after a lost answer or a late return.
  const bool his = state == OPEN || (state != DONE && state != CLOSED && attacker == user);
  if (row.isNull() || !his || number(row, "defender") == user) return {};
  // Setting `since` anew gives him the full time from now on.
  records_.ask("UPDATE Challenge SET state = 2, attacker = ?, since = ? WHERE id = ?", {user, now(), id});
  return Value::Map{{"challenge", describe(find(id))}};
}

Value ChallengeDesk::defend(int user, const Value& forms) {
  letGo();
  Value::List answers;
  for (const auto& form : forms.list()) answers.push_back(record(user, form, 0));
  return answers;
}

Value ChallengeDesk::record(int user, const Value& form, int parent) {
  const Value themes = form["theme_ids"];
  if (themes.list().size() != THEMES) return refusal("theme_ids");
  const int score = number(form, "defender_score"), friendID = number(form, "attacker_id");
  if (score < 0 || score > MOST_POINTS) return refusal("defender_score");
  // The same defence sent twice is answered with the stored duel and not recorded again. This
  // comes before the check of the friend, which would otherwise refuse the repetition because the
  // first one has reserved him.
  const Value again = records_.one(
      "SELECT id FROM Challenge WHERE defender = ? AND own_id = ? AND parent_id = ? AND themes = ?",
      {user, form["id"].integer(), parent, themes});
  if (!again.isNull()) return Value::Map{{"challenge", describe(find(number(again, "id")))}};
  const bool known = !friendID || !records_.one("SELECT id FROM User WHERE id = ?", {friendID}).isNull();
  // The wait between two duels for the same friend doesn't hold for a revenge, which has a parent.
  if (!known || friendID == user || (friendID && !parent && secondsReserved(user, friendID) > 0))
    return refusal("attacker_id", CANNOT_BE_CHALLENGED);

  const int type = parent ? REVENGE : friendID ? FOR_A_FRIEND : DEFAULT;
  records_.ask(
      "INSERT INTO Challenge (type, parent_id, own_id, defender, attacker, defender_score, defender_theme_id,"
      " attacker_theme_id, themes, state, since, created_at) VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)",
      {type, parent, form["id"].integer(), user, friendID, score, form["defender_theme_id"].integer(),
       form["attacker_theme_id"].integer(), themes, friendID ? RESERVED : OPEN, now(), now()});
  // Ids only grow, so the highest one is the row just inserted, as long as the caller lets nobody
  // else write in between.
  const int id = int(records_.one("SELECT max(id) AS id FROM Challenge")["id"].integer());
  const Value told = Value::Map{{"challenge", describe(find(id))}};
  if (type == FOR_A_FRIEND) news_.publish(NewsDesk::DUEL_RESERVED, told, friendID);
  return told;
}

Value ChallengeDesk::complete(int user, const Value& forms) {
  Value::List answers;
  for (const auto& form : forms.list()) answers.push_back(finish(user, form));
  return answers;
}

Value ChallengeDesk::finish(int user, const Value& form) {
  const int id = number(form, "id"), score = number(form, "attacker_score");
  Value row = find(id);
  // A duel that was left is accepted, so a late score still counts; only a closed one is refused.
  if (row.isNull() || number(row, "attacker") != user || number(row, "state") == CLOSED) return refusal("id");
  if (score < 0 || score > MOST_POINTS) return refusal("attacker_score");
  // A duel that is already done skips this block: the prizes and events aren't given twice, and
  // the answer shows the stored score, not the one sent again.
  if (number(row, "state") != DONE) {
    records_.ask("UPDATE Challenge SET state = 3, attacker_score = ?, completed_at = ? WHERE id = ?",
                 {score, now(), id});
    // Read again, since the score, the prizes and the events below need the new state.
    row = find(id);
    // Only an attacker who lost, ties included, may add a revenge, and not to a revenge. It is
    // recorded before the events so that describe() can put it into them.
    if (form["revenge"].isMap() && number(row, "defender_score") >= score && number(row, "type") != REVENGE)
      record(user, form["revenge"], id);
    for (int side = 0; side < SIDES; ++side) {
      const bool defends = side == 0;
      const int player = number(row, defends ? "defender" : "attacker");
      const Value prize = scoreOf(row, defends);
      ranking_.winDuel(player, number(prize, "points"), number(prize, "armchairs"));
      news_.publish(defends ? NewsDesk::DUEL_FOR_DEFENDER : NewsDesk::DUEL_FOR_ATTACKER,
                    Value::Map{{"challenge", describe(row)}, {"score", prize}}, player);
    }
  }
  return Value::Map{{"challenge", describe(row)}, {"score", scoreOf(row, false)}};
}

Value ChallengeDesk::result(int user, const Value& ids) {
  letGo();  // a revenge that has run out isn't offered: whoever wanted it hears that it was refused
  Value::List answers;
  for (const auto& id : ids.list()) {
    const Value row = find(int(id.integer()));
    if (row.isNull() || number(row, "defender") != user || number(row, "state") != DONE) {
      answers.push_back(refusal("id"));
      continue;
    }
    answers.push_back(Value::Map{{"challenge", describe(row)}, {"score", scoreOf(row, true)}});
    // Only the first look sets the time. The row was read before that, so this answer still says
    // that it wasn't viewed; wasSeen() changes its mind after seven days.
    if (!number(row, "viewed"))
      records_.ask("UPDATE Challenge SET viewed = ? WHERE id = ?", {now(), row["id"]});
  }
  return answers;
}

// A refused defence stays for everybody; a refused revenge is over, and its defender is told.
Value ChallengeDesk::reject(int user, const Value& ids) {
  Value::List answers;
  for (const auto& id : ids.list()) {
    const Value row = find(int(id.integer()));
    const int state = number(row, "state");
    if (row.isNull() || number(row, "attacker") != user || (state != RESERVED && state != TAKEN)) {
      answers.push_back(refusal("id"));
      continue;
    }
    const bool revenge = number(row, "type") == REVENGE;
    // The column `attacker` keeps the id of who refused, so startRandom() doesn't offer him this
    // defence again. A reserved duel becomes one of the default type, with the rules for
    // everybody.
    records_.ask("UPDATE Challenge SET state = ?, type = ? WHERE id = ?",
                 {revenge ? CLOSED : OPEN, revenge ? REVENGE : DEFAULT, row["id"]});
    if (revenge) tellRefused(row);
    answers.push_back(Value::Map{{"result", true}});
  }
  return answers;
}

int ChallengeDesk::secondsReserved(int defender, int attacker) {
  letGo();
  const Value row = records_.one(
      "SELECT max(since) AS since FROM Challenge WHERE type = 1 AND state IN (1, 2) AND defender = ? AND "
      "attacker = ?",
      {defender, attacker});
  // The time counts from `since`, which start() renews: a duel taken 10 hours ago leaves 14 hours,
  // or 50400 seconds. Without such a duel max() gives null, and the answer is 0.
  return row["since"].isNull() ? 0 : int(row["since"].integer() + RESERVATION - now());
}

}  // namespace quorbel
