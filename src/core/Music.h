#pragma once

#include <string>

namespace quorbel {

// Plays the game's music, one piece at a time. When the player comes back to a piece, it goes on where it
// was. It fades out for another piece, for a jingle or for silence.
class Music {
 public:
  static void play(const std::string& piece);  // goes on if the piece plays already; "" means silence
  // Plays a jingle. The music waits until the jingle is over or cut off.
  static void interrupt(const std::string& jingle, double volume = 1);
  static void cutOff(const std::string& jingle);
  static void on(bool v);    // the player's setting
  static void away(bool v);  // true while the game is in the background or an advert plays
};

}  // namespace quorbel
