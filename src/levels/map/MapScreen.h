#pragma once

#include "core/BaseScreen.h"
#include "core/MainScreens.h"
#include "levels/map/DuelMode.h"
#include "levels/map/MapRoad.h"

namespace quorbel {

struct EnergyPanelShowHideNote;
struct SyncStatusNote;

// The screen with the map: the corridor, and the level that the player has opened. It is made once and keeps
// its state while he plays a game. Its parameters say what it does when it is shown (see MapParams).
class MapScreen : public BaseScreen {
 public:
  static constexpr const char* NAME = MainScreens::MAP;

  // Closes every level and shows the page of the corridor where the player goes on.
  void resetToUpToDateFrameState();
  void updateForOpenNextLevels();  // called when the player has bought a level

 protected:
  void build() override;
  void initializeContent() override;
  void onAppearCompleteHandler() override;
  void hide() override;
  void onHideCompleteHandler() override;
  std::string tag() const override;

 private:
  void addControls();
  void tellProfile();
  void goOn();  // does what the parameters ask for
  void openActual();
  void onStateOfLevel(const Event& event);
  void playMusic() const;
  void onSync(const SyncStatusNote& note);
  void onEnergyPanel(const EnergyPanelShowHideNote& note);

  std::shared_ptr<Corridor> corridor_;
  std::shared_ptr<MapBackButton> back_;
  std::shared_ptr<MapRoad> road_;
  std::shared_ptr<DuelMode> duels_;
  bool openActualScreen_ = false, openNextLevel_ = false, openNextChampion_ = false,
       openMultiplayerGame_ = false, setupForTutorial_ = false;
};

}  // namespace quorbel
