#include "core/SORepository.h"

namespace quorbel {

SORepository::SORepository(std::string prefix, bool isProtected)
    : so_prefix(std::move(prefix)), protected_(isProtected) {}

std::shared_ptr<Store> SORepository::store(const std::string& key) const {
  return protected_ ? Store::openProtected(so_prefix + key) : Store::open(so_prefix + key);
}

bool SORepository::save(const Value& fields, const std::string& key) {
  keys_.insert(key);
  return store(key)->save(fields);
}

Value SORepository::load(const std::string& key) {
  keys_.insert(key);
  return store(key)->load();
}

void SORepository::clear(const std::string& key) {
  store(key)->clear();
  keys_.erase(key);
}

void SORepository::clearAll() {
  const auto keys = keys_;
  for (const auto& key : keys) clear(key);
}

}  // namespace quorbel
