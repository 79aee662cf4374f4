#pragma once

#include "core/BaseScreen.h"
#include "core/MainScreens.h"
#include "levels/map/DuelMode.h"
#include "levels/map/MapRoad.h"

namespace quorbel {

struct EnergyPanelShowHideNote;
struct SyncStatusNote;

// The player's way into every level: the corridor, and the level that he has opened. It is made once and
// keeps its state while games are played; whoever shows it says by its parameters what should happen next.
class MapScreen : public BaseScreen {
 public:
  static constexpr const char* NAME = MainScreens::MAP;

  void resetToUpToDateFrameState();  // the closed corridor, where the player goes on
  void updateForOpenNextLevels();    // a level was bought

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
  void goOn();  // with what was asked for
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
