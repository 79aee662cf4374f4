#pragma once

#include <string>

#include "duels/ChampionVO.h"

namespace quorbel {

// The avatar of a champion as the map shows him. Everybody takes a defeat in his own way, always the same.
std::string championFace(const ChampionVO& champion, bool isBeaten);
std::string superChampionFace(int position);  // of the level there; none: there is no such level

}  // namespace quorbel
