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

// The screen with all badges on shelves: first the earned ones, beginning with the latest, then the others.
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
  void addShelves(int number);  // until there are that many
  void layFoot();               // adds the floor below the last shelf
  void buildList();
  void addRow();
  void clear();

  SpritePtr frame_;
  TextFieldPtr completion_;
  std::shared_ptr<ProgressBar> progress_;
  std::shared_ptr<BusyIndicator> busy_;
  std::shared_ptr<ListView> list_;
  std::shared_ptr<DelayedCall> next_;  // adds the next row of badges
  int shelves_ = 0;
  double foot_ = 0;                // height of the floor
  std::vector<AchVOPtr> waiting_;  // badges still to be added; the last one comes next
};

}  // namespace quorbel
