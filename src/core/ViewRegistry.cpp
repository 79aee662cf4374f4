#include "core/ViewRegistry.h"

#include <map>
#include <stdexcept>

namespace quorbel {

namespace {

struct Registered {
  ViewEntry entry;
  bool isPopup;
};

std::map<std::string, Registered>& table() {
  static std::map<std::string, Registered> views;
  return views;
}

std::vector<std::string> names(bool popups) {
  std::vector<std::string> found;
  for (const auto& [name, view] : table()) {
    if (view.isPopup == popups) found.push_back(name);
  }
  return found;
}

void add(ViewEntry entry, bool isPopup) {
  const std::string name = entry.name;
  if (!table().try_emplace(name, Registered{std::move(entry), isPopup}).second)
    throw std::logic_error("two screens or popups are called " + name + "; give yours a NAME of its own");
}

}  // namespace

void ViewRegistry::screen(ViewEntry entry) { add(std::move(entry), false); }
void ViewRegistry::popup(ViewEntry entry) { add(std::move(entry), true); }

const ViewEntry& ViewRegistry::entry(const std::string& name) {
  static const ViewEntry none;
  const auto found = table().find(name);
  return found == table().end() ? none : found->second.entry;
}

std::shared_ptr<AbstractView> ViewRegistry::build(const std::string& name) {
  const ViewEntry& known = entry(name);
  if (!known.make) return nullptr;
  auto made = known.make();
  made->entry(known);
  return made;
}

Params ViewRegistry::sample(const std::string& name) {
  const ViewEntry& known = entry(name);
  return known.sample ? known.sample() : Params();
}

std::vector<std::string> ViewRegistry::screens() { return names(false); }
std::vector<std::string> ViewRegistry::popups() { return names(true); }

}  // namespace quorbel
