#pragma once

#include <optional>
#include <string>

namespace quorbel {

// Writes records while the game goes on: on a phone's disk each takes longer than a frame. What is written
// between two calls of keep() is one moment of the game: it outlives the program's end whole or not at all,
// so that no two records ever contradict each other. It outlives a power cut, too, a moment later.
class Journal {
 public:
  // What belongs to another user, as after a start or a copy with his rights: it would be taken for damaged
  // and lost to the player. Empty: nothing.
  static std::string withheld();
  // Puts into place what the last run didn't get done. Until this is called records are written on the spot.
  static void begin();
  static void keep();    // a moment is over: call it before anybody else hears of what happened in it
  static void finish();  // the same, and returns once everything is in its place: before others rely on it
  static void end();     // finishes, and writes on the spot again

  // A file of the game's folder "stores", as Files::write leaves it. False: there is no room.
  static bool write(const std::string& path, const std::string& bytes, const std::string& previous = "");
  static std::optional<std::string> read(const std::string& path);  // also what waits for its place

  // Tests end the program at the n-th write from now (0: never): from there on write() and keep() throw.
  static void endAtWrite(int n);
  static bool hasEnded();
};

}  // namespace quorbel
