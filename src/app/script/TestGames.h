#pragma once

#include <functional>

#include "ui/buttons/Button.h"

namespace quorbel {

// A row of small buttons that start any type of game at once, whatever the player has reached.
class TestGames : public Sprite {
 public:
  using Place = std::function<std::pair<int, int>()>;  // position of the level, index of the champion
  explicit TestGames(Place place) : place_(std::move(place)) {}

  // By its button's label; false when there is no such game.
  static bool start(const std::string& label, int position, int champion);

 protected:
  void build() override;

 private:
  Place place_;
};

}  // namespace quorbel
