#include "core/ViewRegistry.h"

#include <map>

namespace quorbel {

namespace {

template <class Builder>
std::map<std::string, Builder>& table() {
  static std::map<std::string, Builder> builders;
  return builders;
}

template <class Builder>
std::vector<std::string> names() {
  std::vector<std::string> found;
  for (const auto& [name, builder] : table<Builder>()) found.push_back(name);
  return found;
}

template <class Builder>
auto build(const std::string& name) -> decltype(std::declval<Builder>()()) {
  auto found = table<Builder>().find(name);
  return found == table<Builder>().end() ? nullptr : found->second();
}

}  // namespace

void ViewRegistry::screen(const std::string& name, ScreenBuilder builder) {
  table<ScreenBuilder>()[name] = builder;
}
void ViewRegistry::popup(const std::string& name, PopupBuilder builder) {
  table<PopupBuilder>()[name] = builder;
}
std::shared_ptr<BaseScreen> ViewRegistry::makeScreen(const std::string& name) {
  return build<ScreenBuilder>(name);
}
std::shared_ptr<BasePopup> ViewRegistry::makePopup(const std::string& name) {
  return build<PopupBuilder>(name);
}
std::vector<std::string> ViewRegistry::screens() { return names<ScreenBuilder>(); }
std::vector<std::string> ViewRegistry::popups() { return names<PopupBuilder>(); }

}  // namespace quorbel
