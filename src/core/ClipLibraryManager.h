#pragma once

#include <map>
#include <memory>
#include <string>
#include <vector>

#include "device/Callback.h"
#include "stage/clips/ClipLibrary.h"

namespace quorbel {

// Keeps the packaged clip libraries in memory. Each is known by its file's name up to the first ".".
class ClipLibraryManager : public Object {
 public:
  static ClipLibraryManager& getInstance();

  // Calls `done` when all are loaded, and `error` for each that can't be read, even at the second try.
  void loadList(const std::vector<std::string>& files, Callback<> done,
                Callback<const std::string&> error = nullptr);
  std::shared_ptr<const ClipLibrary> getLibrary(const std::string& key) const;  // null before it is loaded
  void deleteLibrary(const std::string& key) { libraries_.erase(key); }

 private:
  std::map<std::string, std::shared_ptr<const ClipLibrary>> libraries_;
};

}  // namespace quorbel
