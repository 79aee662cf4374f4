#pragma once

#include <string>
#include <vector>

#include "core/GameTypeEnum.h"
#include "core/NavigationNotes.h"
#include "device/Callback.h"

namespace quorbel {

class GameResult;
struct GameRun;

// What differs between the types of game. GameLauncher leads them all along the same road, and GameResult
// counts what they bring.
struct GameRoad {
  int gameType;
  const char* splash;                          // the picture shown while the game gets ready
  const char* music;                           // from the splash on
  const char *cost, *reward, *timer;           // names of game constants; no reward: null
  bool (*isFree)(int level, int champion);     // whether this try costs nothing; null: every one costs
  const char* tag;                             // of the audience measurement; null: none
  bool advert;                                 // before the splash
  std::vector<std::string> atlases, textures;  // besides those of every game
  int opponentOwner;  // whose the opponent's theme is; -1: no duel, no theme to choose

  void (*ask)(GameRun&, Callback<bool> ready);  // for the questions
  void (*offer)(GameRun&);                      // the themes are on screen; null: nothing to do
  void (*setUp)(GameRun&);                      // tells the question screen what it is about to play
  ShowScreenNote (GameResult::*count)();        // answers the screen of the result

  bool isDuel() const { return GameTypeEnum::isDuel(gameType); }
  static const GameRoad& of(int gameType);  // throws when there is no such type
};

}  // namespace quorbel
