#pragma once

#include <string>
#include <vector>

#include "core/GameTypeEnum.h"
#include "core/NavigationNotes.h"
#include "device/Callback.h"

namespace quorbel {

class GameResult;
struct GameRun;

// What differs between the types of game. GameLauncher starts all of them in the same steps, and GameResult
// counts what they bring.
struct GameRoad {
  int gameType;
  const char* splash;                          // the picture shown while the game gets ready
  const char* music;                           // played from the splash on
  const char *cost, *reward, *timer;           // names of game constants; no reward: null
  bool (*isFree)(int level, int champion);     // whether this try costs nothing; null: every one costs
  const char* tag;                             // what the audience measurement is told; null: nothing
  bool advert;                                 // whether an advert comes before the splash
  std::vector<std::string> atlases, textures;  // its own pictures, besides those of every game
  int opponentOwner;  // who chose the opponent's theme; -1: it isn't a duel and has no themes

  void (*ask)(GameRun&, Callback<bool> ready);  // asks for the questions
  void (*offer)(GameRun&);                // called when the themes are on the screen; null: nothing to do
  void (*setUp)(GameRun&);                // tells the question screen what it is about to play
  ShowScreenNote (GameResult::*count)();  // returns the screen of the result

  bool isDuel() const { return GameTypeEnum::isDuel(gameType); }
  static const GameRoad& of(int gameType);  // throws when there is no such type
};

}  // namespace quorbel
