#pragma once

#include "device/Callback.h"

namespace quorbel {

struct GameRun;

// The steps of a game's launch in which the types of game differ. GameRoad says which type takes which.
struct GameSteps {
  // Lets the champion of a question game be drawn, so that he is ready when the question comes.
  static void callChampion(const GameRun& run);

  static void askForQuestion(GameRun& run, Callback<bool> ready);
  static void askForChampion(GameRun& run, Callback<bool> ready);
  static void askForSuperChampion(GameRun& run, Callback<bool> ready);
  static void askForDefence(GameRun& run, Callback<bool> ready);
  static void askForAttack(GameRun& run, Callback<bool> ready);
  static void askForMission(GameRun& run, Callback<bool> ready);

  static void offerDefence(GameRun& run);

  static void setUpQuestion(GameRun& run);
  static void setUpChampion(GameRun& run);
  static void setUpSuperChampion(GameRun& run);
  static void setUpDefence(GameRun& run);
  static void setUpAttack(GameRun& run);
  static void setUpMission(GameRun& run);
};

}  // namespace quorbel
