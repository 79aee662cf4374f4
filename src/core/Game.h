#pragma once

#include <memory>
#include <string>
#include <vector>

#include "device/Callback.h"
#include "device/Sounds.h"
#include "stage/AssetManager.h"

namespace quorbel {

// What every view uses of the running game: pictures by name, the two sound groups, loading and unloading.
class Game {
 public:
  static AssetManager& assets();
  static SoundGroup& loopSound();  // for Music
  static SoundGroup& fxSound();    // effects

  // Base names; the progress ends with exactly 1, also when a name has no file. Without names nothing
  // happens.
  static void loadTextures(Callback<double> progress, const std::vector<std::string>& names);
  static void unloadTextures(const std::vector<std::string>& names);

  // While the game is away or an advert plays. Afterwards the player's settings count again.
  static void mute(bool muted);
  static void applySoundSettings(bool music, bool sound);
};

}  // namespace quorbel
