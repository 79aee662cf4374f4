#pragma once

#include <memory>
#include <string>
#include <vector>

#include "device/Callback.h"
#include "device/Sounds.h"
#include "stage/AssetManager.h"

namespace quorbel {

// What all views share: the pictures, the music and the sound effects.
class Game {
 public:
  static AssetManager& assets();
  static SoundGroup& loopSound();  // only Music plays it
  static SoundGroup& fxSound();    // effects

  // Loads pictures and sheets, given by the names of their files without path and ending. The last progress
  // is exactly 1, even if a file is missing. Without names nothing happens at all.
  static void loadTextures(Callback<double> progress, const std::vector<std::string>& names);
  static void unloadTextures(const std::vector<std::string>& names);

  // Silences everything while the game is in the background or an advert plays. Afterwards the player's
  // settings count again.
  static void mute(bool muted);
  static void applySoundSettings(bool music, bool sound);
};

}  // namespace quorbel
