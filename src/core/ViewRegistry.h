#pragma once

#include <string>
#include <vector>

#include "core/AbstractView.h"

namespace quorbel {

template <class View>
std::shared_ptr<AbstractView> view() {
  return make<View>();
}

// Who can be shown, by name. Every subsystem registers its own screens and popups at start-up;
// the game doesn't start when two have the same name.
class ViewRegistry {
 public:
  static void screen(ViewEntry entry);
  static void popup(ViewEntry entry);
  static std::shared_ptr<AbstractView> build(const std::string& name);  // none when unknown
  static const ViewEntry& entry(const std::string& name);               // an empty one when unknown
  static Params sample(const std::string& name);
  static std::vector<std::string> screens();
  static std::vector<std::string> popups();

  // The one shown last and the one before; written by the screen manager only.
  static inline std::string currentScreen, previousScreen;
};

}  // namespace quorbel
