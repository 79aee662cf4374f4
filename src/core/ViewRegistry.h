#pragma once

#include <string>
#include <vector>

#include "core/AbstractView.h"

namespace quorbel {

template <class View>
std::shared_ptr<AbstractView> view() {
  return make<View>();
}

// All screens and popups, by their names. Every subsystem registers its own when the game starts. The game
// doesn't start if two have the same name.
class ViewRegistry {
 public:
  static void screen(ViewEntry entry);
  static void popup(ViewEntry entry);
  static std::shared_ptr<AbstractView> build(const std::string& name);  // null if the name is unknown
  static const ViewEntry& entry(const std::string& name);               // empty if the name is unknown
  static Params sample(const std::string& name);
  static std::vector<std::string> screens();
  static std::vector<std::string> popups();

  // The names of the screen that is shown and of the one before it. Only View changes them.
  static inline std::string currentScreen, previousScreen;
};

}  // namespace quorbel
