#pragma once

#include <string>

namespace quorbel {

// The music: one piece at a time. It goes on where it was when the player comes back to it, and fades
// whenever it makes room for another, for a jingle or for silence.
class Music {
 public:
  static void play(const std::string& piece);  // plays on if it does already; "": silence
  // Two tunes at once are noise: the music waits until this one is over, or is cut off.
  static void interrupt(const std::string& jingle, double volume = 1);
  static void cutOff(const std::string& jingle);
  static void on(bool v);    // the player's setting
  static void away(bool v);  // nobody listens
};

}  // namespace quorbel
