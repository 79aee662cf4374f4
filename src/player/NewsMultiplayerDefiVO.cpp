#include "player/NewsMultiplayerDefiVO.h"

#include "server/Services.h"

namespace quorbel {

void NewsMultiplayerDefiVO::setDefiData(const Value& challenge) {
  const auto name = [&](const char* key, const char* fallback) {
    const std::string known = challenge[key].text();
    return known.find_first_not_of(' ') == known.npos ? fallback : known;
  };
  id_ = int(challenge["id"].integer());
  isDefended_ = challenge["is_defended"].integer() != 0;
  defenderID_ = challenge["defender_id"].text();
  defender_ = name("defender_name", "Défenseur");
  attacker_ = name("attacker_name", "Attaquant");
  revenge_ = challenge["revenge"];
}

void NewsMultiplayerDefiVO::setResultScore(const Value& score) {
  coins_ = int(score["points"].integer());
  chairs_ = int(score["armchairs"].integer());
}

bool NewsMultiplayerDefiVO::isDDForPlayer() const { return defenderID_ == Services::getInstance().userID(); }

std::string NewsMultiplayerDefiVO::getOpponentName() const { return isDDForPlayer() ? attacker_ : defender_; }

}  // namespace quorbel
