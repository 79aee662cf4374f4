#include "social/MultiplayerDefiVO.h"

#include <algorithm>
#include <limits>

#include "core/TextsEnum.h"
#include "device/Random.h"

namespace quorbel {

namespace {

constexpr int IDS = 1000000;                // from which a new defence draws its own
constexpr int DEFENDED = 100, TAKEN = 300;  // coins beside the points of both

// Only what is there replaces what the record knows.
void describe(RemoteUserInfo& player, const Value& challenge, const std::string& side) {
  const auto when = [&](const char* key, auto take) {
    if (const Value& value = challenge[side + key]; value.truthy()) take(value);
  };
  when("id", [&](const Value& id) { player.userID(id.text()); });
  when("name", [&](const Value& name) { player.name(name.text()); });
  when("avatar", [&](const Value& avatar) { player.avatarStr(avatar.text()); });
  when("facebook_id", [&](const Value& id) { player.facebook_id(id.text()); });
  when("score", [&](const Value& score) { player.score(int(score.integer())); });
}

// Scores come from the server, too: any number is possible.
int sum(std::int64_t a, std::int64_t b, std::int64_t c) {
  return int(std::clamp<std::int64_t>(a + b + c, 0, std::numeric_limits<int>::max()));
}

}  // namespace

std::vector<int> MultiplayerDefiVO::themesOf(const Value& challenge) {
  std::vector<int> ids;
  for (const Value& id : challenge["themes_ids"].list()) ids.push_back(int(id.integer()));
  return ids;
}

void MultiplayerDefiVO::setDefiData(const Value& challenge, PlayerRef attacker, PlayerRef defender) {
  attacker_ = attacker ? std::move(attacker) : make<RemoteUserInfo>();
  defender_ = defender ? std::move(defender) : make<RemoteUserInfo>();
  if (challenge.isMap()) {
    fromObject(challenge);
    describe(*defender_, challenge, "defender_");
    describe(*attacker_, challenge, "attacker_");
    if (const int theme = int(challenge["defender_theme_id"].integer())) defenderThemeID = theme;
    if (const int theme = int(challenge["attacker_theme_id"].integer())) attackerThemeID = theme;
    if (auto themes = themesOf(challenge); !themes.empty()) themesIDS = std::move(themes);
  } else {
    id_ = 1 + Random::below(IDS);
  }
  if (defender_->name().empty()) defender_->name(TextsEnum::DEFENDER);
  if (attacker_->name().empty()) attacker_->name(TextsEnum::ATTACKER);
}

void MultiplayerDefiVO::calculateResult() {
  const int d = defender_->score(), a = attacker_->score();
  isDefended_ = d >= a;
  const bool won = isDDForPlayer() == isDefended_;
  rewardCoins_ = won ? sum(isDefended_ ? DEFENDED : TAKEN, d, a) : getPlayer()->score();
  rewardChairs_ = won && !isDefended_;
}

Value MultiplayerDefiVO::toDefiDefenceObject() const {
  Value::List themes(themesIDS.begin(), themesIDS.end());
  const std::string& chosen = attacker_->userID();
  return Value::Map{{"id", id_},
                    {"defender_score", defender_->score()},
                    {"defender_theme_id", defenderThemeID},
                    {"attacker_theme_id", attackerThemeID},
                    {"theme_ids", themes},
                    {"attacker_id", chosen.empty() ? Value() : Value(chosen)}};
}

Value MultiplayerDefiVO::toDefiAttackObject() const {
  return Value::Map{{"attacker_score", attacker_->score()}, {"id", id_}};
}

}  // namespace quorbel
