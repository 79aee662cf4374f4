#pragma once

#include "core/BaseScreen.h"
#include "duels/ChampionBackground.h"
#include "duels/SeatedPlayer.h"
#include "duels/themes/EntranceLights.h"
#include "duels/themes/FaceOff.h"
#include "duels/themes/ThemePanel.h"
#include "duels/themes/ThemeScreenModel.h"
#include "shop/bonus/BonusBar.h"

namespace quorbel {

// The first screen of every duel. It shows the opponent in his seat, four themes, and who plays which of
// them. ThemeScreenModel decides that.
class ThemeScreen : public BaseScreen {
 public:
  static constexpr const char* NAME = "ThemeScreen";
  static constexpr Param<std::vector<ThemeVO>> THEMES{"themes"};
  static constexpr Param<PlayerPtr> PLAYER_INFO{"playerInfo"};
  static constexpr Param<PlayerPtr> CHAMPION{"champion"}, FRIEND{"friend"};  // one of them is the opponent
  static constexpr Param<int> LOCATION{"location"};                          // that of the level

 protected:
  void build() override;
  void initializeContent() override;
  void updateVisibility() override;
  void onAppearCompleteHandler() override;
  void hide() override;
  void onHideCompleteHandler() override;
  std::string tag() const override;

 private:
  void data(const Params& duel);
  void onState();

  std::shared_ptr<ThemeScreenModel> model_;
  std::shared_ptr<ChampionBackground> background_;
  std::shared_ptr<SeatedPlayer> opponent_;
  std::shared_ptr<EntranceLights> lights_;
  std::shared_ptr<FaceOff> faceOff_;  // is seen until the panel covers its place
  std::shared_ptr<ThemePanel> panel_;
  std::shared_ptr<BonusBar> bar_;
};

}  // namespace quorbel
