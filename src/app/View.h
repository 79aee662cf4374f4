#pragma once

#include <map>
#include <vector>

#include "core/NavigationNotes.h"
#include "profile/settings/Settings.h"

namespace quorbel {

class Background;
class BasePopup;
class BaseScreen;
class PanelLayer;
class PlayerEnergy;
class PromoBadge;

// Shows screens and popups when a note asks for them by name. Each is built at the first request and kept.
// Screens slide in, one at a time; popups pile up. It remembers the screens that lead back. Layers from
// below: background, screens, the badge of a promotion, credits gauge, settings panel, popups.
class View : public AbstractView {
 public:
  static void lockSettings(bool value);  // closes the settings panel and keeps it closed

 protected:
  void initializeContent() override;

 private:
  void onShowScreen(const ShowScreenNote& note);
  void changeScreen(const std::string& target, const ShowScreenNote& note);
  void onShowPrevScreen(const ShowPreviousScreenNote& note);
  void onShowPopup(const ShowPopupNote& note);
  void onRemovePopup(const HidePopupNote& note);
  void onRemoveView(const RemoveViewInstanceNote& note);
  void onOpenNextLevel();
  void letRest();
  void veil(bool v);

  std::shared_ptr<BaseScreen> getScreen(const std::string& name);  // null when there is no such screen
  std::shared_ptr<BasePopup> getPopup(const std::string& name);
  void addScreenNameToStack(const std::string& name);
  void dropStartScreen();

  std::shared_ptr<Background> _background;
  SpritePtr _screensContainer, _popupsContainer;
  std::shared_ptr<PromoBadge> promoBadge_;
  std::shared_ptr<PlayerEnergy> _HUDView;
  std::shared_ptr<PanelLayer> panelLayer_;
  std::shared_ptr<Settings> _settings;
  std::map<std::string, std::shared_ptr<BaseScreen>> _screens;
  std::map<std::string, std::shared_ptr<BasePopup>> _popups;
  // `leavingStart_` is a start screen that was given up, but still slides out.
  std::shared_ptr<BaseScreen> _currentScreen, leavingStart_;
  std::vector<std::string> _screensStack;
  bool veiled_ = false;
};

}  // namespace quorbel
