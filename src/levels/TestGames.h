#pragma once

#include <functional>

#include "ui/Button.h"

namespace quorbel {

// A row of small buttons that start any type of game at once, whatever the player has reached.
class TestGames : public Sprite {
 public:
  using Place = std::function<std::pair<int, int>()>;  // position of the level, index of the champion
  explicit TestGames(Place place) : place_(std::move(place)) {}

 protected:
  void build() override;

 private:
  void start(int gameType);
  void startMission(int position, int champion);
  void startGame(int gameType, int position, int champion);

  Place place_;
};

}  // namespace quorbel
