#include "core/InGameTextureManager.h"

#include "core/Game.h"
#include "device/contains.h"

namespace quorbel {

InGameTextureManager& InGameTextureManager::inst() {
  static const auto manager = make<InGameTextureManager>();
  return *manager;
}

void InGameTextureManager::clean() {
  textures_.clear();
  atlases_.clear();
}

void InGameTextureManager::load(Callback<> done) {
  done_ = std::move(done);
  std::vector<std::string> missing;
  for (const auto& name : atlases_) {
    if (!Game::assets().getTextureAtlas(name)) missing.push_back(name);
  }
  for (const auto& name : textures_) {
    if (!Game::assets().getTexture(name)) missing.push_back(name);
  }
  for (const auto& name : missing) {
    if (!contains(loaded_, name)) loaded_.push_back(name);
  }
  if (missing.empty()) return onProgress(1);
  Game::loadTextures({this, &InGameTextureManager::onProgress}, missing);
}

void InGameTextureManager::onProgress(double done) {
  if (done < 1) return;
  clean();
  const auto call = std::exchange(done_, {});
  call();
}

void InGameTextureManager::unload(const std::vector<std::string>& except) {
  std::vector<std::string> released;
  for (const auto& name : loaded_) {
    if (!contains(except, name)) released.push_back(name);
  }
  release(released);
}

void InGameTextureManager::release(const std::vector<std::string>& names) {
  std::vector<std::string> released;
  std::erase_if(loaded_, [&](const auto& name) {
    if (contains(names, name)) released.push_back(name);
    return contains(names, name);
  });
  if (!released.empty()) Game::unloadTextures(released);
}

}  // namespace quorbel
