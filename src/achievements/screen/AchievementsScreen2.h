#pragma once

#include <vector>

#include "achievements/AchVO.h"
#include "core/MainScreens.h"
#include "stage/ListView.h"
#include "stage/TextField.h"
#include "ui/BusyIndicator.h"
#include "ui/ProgressBar.h"
#include "ui/RegistationScreen.h"

namespace quorbel {

// All badges: those obtained, the latest in front, then those still to be earned.
class AchievementsScreen2 : public RegistationScreen {
 public:
  static constexpr const char* NAME = MainScreens::BADGES;
  AchievementsScreen2() : RegistationScreen("label_badges") {}
  void appear() override;
  void hide() override;

 protected:
  void fill(Column& content) override;
  void onAppearCompleteHandler() override;
  void onHideCompleteHandler() override;

 private:
  void setShelves();
  void addShelves(int number);  // up to so many
  void layFoot();               // below the last one
  void buildList();
  void addRow();
  void clear();

  SpritePtr frame_;
  TextFieldPtr completion_;
  std::shared_ptr<ProgressBar> progress_;
  std::shared_ptr<BusyIndicator> busy_;
  std::shared_ptr<ListView> list_;
  std::shared_ptr<DelayedCall> next_;  // part of the list
  int shelves_ = 0;
  double foot_ = 0;                // its height
  std::vector<AchVOPtr> waiting_;  // to be shown, the next one last
};

}  // namespace quorbel
