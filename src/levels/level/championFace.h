#pragma once

#include <string>

#include "duels/ChampionVO.h"

namespace quorbel {

// The avatar of a champion as the map shows him. A beaten champion looks impressed, sulky or otherwise, but
// always the same.
std::string championFace(const ChampionVO& champion, bool isBeaten);
std::string superChampionFace(int position);  // of the level at this position; empty: there is none

}  // namespace quorbel
