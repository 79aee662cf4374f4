#pragma once

#include <optional>
#include <string>

namespace quorbel {

// Writes records while the game goes on: on a phone's disk each takes longer than a frame. What was handed
// over outlives the program's end at once and a power cut a moment later, always in the order in which it
// came.
class Journal {
 public:
  // What belongs to another user, as after a start or a copy with his rights: it would be taken for damaged
  // and lost to the player. Empty: nothing.
  static std::string withheld();
  // Puts into place what the last run didn't get done. Until this is called records are written on the spot.
  static void begin();
  static void finish();  // returns once everything is in its place: before others rely on it
  static void end();     // finishes, and writes on the spot again

  // A file in the game's own folder, as Files::write leaves it. False: there is no room.
  static bool write(const std::string& path, const std::string& bytes, const std::string& previous = "");
  static std::optional<std::string> read(const std::string& path);  // also what waits for its place
};

}  // namespace quorbel
