#pragma once

#include <optional>
#include <string>
#include <vector>

namespace quorbel {

// Packaged assets (read only) and the game's own folder on this device. Paths are UTF-8 and absolute unless
// said.
class Files {
 public:
  // data: from --data; private to the user if it is made here. False when nothing can be kept there.
  static bool init(std::string assets, std::string data);
  static const std::string& assets();  // folder of the packaged assets
  static const std::string& data();    // stores, database, log, pictures

  static std::optional<std::string> read(const std::string& path);
  static bool exists(const std::string& path);
  static std::vector<std::string> list(const std::string& folder);  // file names, sorted
  static bool makeFolder(const std::string& path);
  static bool remove(const std::string& path);

  // Whole or not at all: written beside, synced, renamed. mode 0600 for secrets.
  // `previous`: where the file that was there before goes, if anywhere.
  static bool write(const std::string& path, const std::string& bytes, int mode = 0644,
                    const std::string& previous = "");
  static bool copy(const std::string& from, const std::string& to);  // replaces whole or not at all
  static bool move(const std::string& from, const std::string& to);

  // There may soon be no room for what the game keeps.
  static bool isNearlyFull();

  // Tests make the n-th write from now fail (0: none).
  static void failWrite(int n);
  static void seemNearlyFull(bool seems);
};

}  // namespace quorbel
