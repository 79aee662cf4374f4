#include "backend/Crowd.h"

#include "core/Constants.h"
#include "device/Random.h"
#include "social/network/NetworkPeople.h"

namespace quorbel {

namespace {

constexpr int DAY = 24 * 3600, HABITS = 4;
const std::string LIVES_HERE = "EXISTS (SELECT 1 FROM Crowd WHERE user = ";

// One in a few of them grants a revenge, or asks for one.
bool feelsLikeIt() { return Random::below(HABITS) > 0; }

}  // namespace

Crowd::Crowd(Records& records, NewsDesk& news, ChallengeDesk& challenges, std::string content)
    : records_(records), news_(news), challenges_(challenges), content_(std::move(content)) {
  records_.ask("CREATE TABLE IF NOT EXISTS Crowd (user INTEGER PRIMARY KEY, knows INTEGER)");
  settled_ = !records_.one("SELECT * FROM Crowd").isNull();
  challenges_.nobodyWaits = [this](int user) { recordDefence(user); };
}

// The people of the network for trying the game; each knows more than the one before.
void Crowd::settle() {
  if (settled_) return;
  settled_ = true;
  int knows = 20;
  for (const auto& person : NETWORK_PEOPLE) {
    if (!records_.one("SELECT id FROM User WHERE account = ?", {person.id}).isNull()) continue;
    const Value profile =
        Value::Map{{"name", person.first + std::string(" ") + person.last}, {"avatar", person.avatar}};
    records_.ask("INSERT INTO User (token, account, profile) VALUES (lower(hex(randomblob(16))), ?, ?)",
                 {person.id, profile});
    records_.ask("INSERT INTO Crowd SELECT max(id), ? FROM User", {knows});
    knows += 70 / int(std::size(NETWORK_PEOPLE));
  }
}

void Crowd::giveWay(const std::string& account) {
  records_.ask("UPDATE User SET account = NULL WHERE account = ? AND id IN (SELECT user FROM Crowd)",
               {account});
  // Older files still have some here who lost their accounts before.
  for (const auto& row : records_.ask("SELECT id FROM User JOIN Crowd ON user = id WHERE account IS NULL"))
    leave(row["id"]);
}

// Nobody meets him any more, neither in duels nor in lists. Only who is in a duel with him may end it.
void Crowd::leave(const Value& player) {
  for (const char* change :
       {"DELETE FROM Crowd WHERE user = ?", "DELETE FROM Friend WHERE friend = ?",
        "DELETE FROM Prize WHERE user = ?", "UPDATE Challenge SET state = 4 WHERE state < 2 AND defender = ?",
        "UPDATE Challenge SET state = 5 WHERE state = 2 AND defender = ?"})
    records_.ask(change, {player});
  records_.ask(
      "DELETE FROM Event WHERE type = ? + 0 AND json_extract(data, '$.challenge.defender_id') = ? + 0",
      {NewsDesk::DUEL_RESERVED, player});
}

// What one of them reaches in a duel: he types what he knows and guesses the rest.
int Crowd::score(int player) const {
  const double knows =
      double(records_.one("SELECT knows FROM Crowd WHERE user = ?", {player})["knows"].integer()) / 100;
  int points = 0;
  for (int i = 0; i < Constants::QUESTIONS_COUNT_IN_SET; ++i) {
    if (Random::real() < knows)
      points += Random::real() < knows ? Constants::POINTS_FOR_CASH : Constants::POINTS_FOR_CARRE;
    else if (Random::real() < 0.5)
      points += Constants::POINTS_FOR_DUO;
  }
  return points;
}

Value Crowd::defence(int player) const {
  Value::List themes;
  for (const auto& row :
       Records(content_).ask("SELECT DISTINCT theme_id FROM Quizz WHERE special_theme = 0 AND "
                             "instr(locations, '0') ORDER BY random() LIMIT 4"))
    themes.push_back(row["theme_id"]);
  if (themes.size() < 2) return {};
  return Value::Map{{"id", 1 + Random::below(1000000)},
                    {"defender_score", score(player)},
                    {"defender_theme_id", themes[0]},
                    {"attacker_theme_id", themes[1]},
                    {"theme_ids", themes}};
}

void Crowd::recordDefence(int user) {
  const Value somebody = records_.one(
      "SELECT user FROM Crowd WHERE user NOT IN (SELECT defender FROM Challenge WHERE attacker = ? ORDER BY "
      "id "
      "DESC LIMIT 5) ORDER BY random()",
      {user});
  if (somebody.isNull()) return;
  const int player = int(somebody["user"].integer());
  challenges_.defend(player, Value::List{defence(player)});
}

void Crowd::visit(int user) {
  if (!settled_) return;
  attackWaitingDefences();
  answerChallenges();
  sendCredits();
  challenge(user);
}

void Crowd::attackWaitingDefences() {
  for (const auto& row :
       records_.ask("SELECT id FROM Challenge WHERE state = 0 AND created_at <= CAST(? AS INTEGER) AND NOT " +
                        LIVES_HERE + "defender)",
                    {challenges_.now() - patience_})) {
    const int player = int(records_.one("SELECT user FROM Crowd ORDER BY random()")["user"].integer());
    challenges_.start(player, int(row["id"].integer()));
  }
}

// They finish what they have begun, and may ask for a revenge when they have lost.
void Crowd::answerChallenges() {
  for (const auto& row : records_.ask(
           "SELECT * FROM Challenge WHERE state IN (1, 2) AND created_at <= CAST(? AS INTEGER) AND " +
               LIVES_HERE + "attacker)",
           {challenges_.now() - patience_})) {
    const int player = int(row["attacker"].integer());
    const bool revenge = row["type"].integer() == 2;
    if (revenge && !feelsLikeIt()) {
      challenges_.reject(player, Value::List{row["id"]});
      continue;
    }
    Value attack = Value::Map{{"id", row["id"]}, {"attacker_score", score(player)}};
    if (feelsLikeIt()) {
      Value again = defence(player);
      again.set("id", 0);
      again.set("attacker_id", row["defender"]);
      attack.set("revenge", again);
    }
    challenges_.complete(player, Value::List{attack});
  }
}

void Crowd::sendCredits() {
  for (const auto& row :
       records_.ask("SELECT id, friend FROM CreditRequest WHERE confirmed = 0 AND " + LIVES_HERE + "friend)"))
    news_.confirm(int(row["friend"].integer()), Value::List{row["id"]});
}

void Crowd::challenge(int user) {
  const Value today = records_.one(
      "SELECT id FROM Challenge WHERE attacker = ? AND type = 1 AND created_at > CAST(? AS INTEGER)",
      {user, challenges_.now() - DAY});
  if (user == 0 || !today.isNull()) return;
  const int player = int(records_.one("SELECT user FROM Crowd ORDER BY random()")["user"].integer());
  Value form = defence(player);
  form.set("attacker_id", user);
  challenges_.defend(player, Value::List{form});
}

}  // namespace quorbel
