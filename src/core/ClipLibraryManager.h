#pragma once

#include <map>
#include <memory>
#include <string>
#include <vector>

#include "device/Callback.h"
#include "stage/clips/ClipLibrary.h"

namespace quorbel {

// The packaged clip libraries in memory, each under its file's name up to the first ".".
class ClipLibraryManager : public Object {
 public:
  static ClipLibraryManager& getInstance();

  // `done` once all are there; `error` for each that can't be read, after a second try.
  void loadList(const std::vector<std::string>& files, Callback<> done,
                Callback<const std::string&> error = nullptr);
  std::shared_ptr<const ClipLibrary> getLibrary(const std::string& key) const;  // none before it is loaded
  void deleteLibrary(const std::string& key) { libraries_.erase(key); }

 private:
  std::map<std::string, std::shared_ptr<const ClipLibrary>> libraries_;
};

}  // namespace quorbel
