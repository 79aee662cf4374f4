#pragma once

#include <functional>
#include <memory>
#include <string>
#include <vector>

namespace quorbel {

class BaseScreen;
class BasePopup;

// Who can be shown, by name. Every subsystem registers its own screens and popups at start-up.
class ViewRegistry {
 public:
  using ScreenBuilder = std::function<std::shared_ptr<BaseScreen>()>;
  using PopupBuilder = std::function<std::shared_ptr<BasePopup>()>;

  static void screen(const std::string& name, ScreenBuilder builder);
  static void popup(const std::string& name, PopupBuilder builder);
  static std::shared_ptr<BaseScreen> makeScreen(const std::string& name);  // none when unknown
  static std::shared_ptr<BasePopup> makePopup(const std::string& name);
  static std::vector<std::string> screens();
  static std::vector<std::string> popups();

  static inline std::string currentScreen;  // the one shown last; written by the screen manager only
};

}  // namespace quorbel
