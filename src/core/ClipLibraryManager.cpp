#include "core/ClipLibraryManager.h"

#include "device/EventLoop.h"
#include "device/Files.h"
#include "device/Log.h"
#include "device/Worker.h"

namespace quorbel {

namespace {

std::shared_ptr<const ClipLibrary> read(const std::string& path) {
  for (int attempt = 0; attempt < 2; ++attempt) {
    const auto text = Files::read(path);
    if (auto library = text ? ClipLibrary::parse(*text) : nullptr) return library;
  }
  return nullptr;
}

}  // namespace

ClipLibraryManager& ClipLibraryManager::getInstance() {
  static const auto manager = make<ClipLibraryManager>();
  return *manager;
}

void ClipLibraryManager::loadList(const std::vector<std::string>& files, Callback<> done,
                                  Callback<const std::string&> error) {
  const auto left = std::make_shared<std::size_t>(files.size());
  for (const auto& file : files) {
    Worker::run([this, file, left, done, error] {
      const auto library = read(Files::assets() + "/" + file);
      EventLoop::post([this, file, left, done, error, library] {
        if (!library) {
          logLine("[ClipLibraryManager], missing or broken, " + file);
          return error("Le service est inaccessible. Merci de vous reconnecter plus tard (1003)");
        }
        libraries_[file.substr(0, file.find('.'))] = library;
        if (--*left == 0) done();
      });
    });
  }
}

std::shared_ptr<const ClipLibrary> ClipLibraryManager::getLibrary(const std::string& key) const {
  const auto found = libraries_.find(key);
  return found == libraries_.end() ? nullptr : found->second;
}

}  // namespace quorbel
