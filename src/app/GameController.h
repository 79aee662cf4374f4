#pragma once

#include "core/AbstractModel.h"

namespace quorbel {

struct StartGameNote;

// Starts the games that notes ask for. When the player begins anew, it resets everything that keeps his data.
// When he comes back to the game or logs in, it has his gift of the day checked again.
class GameController : public AbstractModel {
 public:
  static GameController& instance();  // listens from the first call on

 protected:
  void build() override;

 private:
  void onStartGame(const StartGameNote& note);
  void onReinit();
};

}  // namespace quorbel
