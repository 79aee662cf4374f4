#pragma once

#include "device/Callback.h"

namespace quorbel {

struct GameRun;

// What each type of game does at three points of its launch; see GameRoad.
struct GameSteps {
  static void callChampion(const GameRun& run);  // of a question: drawn by the time it comes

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
