#pragma once

#include "social/ranking/DeadSet.h"
#include "social/ranking/RankingList.h"
#include "social/ranking/RankingModel.h"
#include "ui/BusyIndicator.h"
#include "ui/RegistationScreen.h"
#include "ui/buttons/SwitchButton.h"
#include "ui/motion/AnimationPool.h"

namespace quorbel {

struct AppActivateDeactivateNote;

// The ranking of the best players: by coins or armchairs, for today, this week or all time. The first three
// also stand on a podium.
class RankingScreen : public RegistationScreen {
 public:
  static constexpr const char* NAME = "RankingScreen";
  RankingScreen() : RegistationScreen("label_classement") {}
  void appear() override;
  void hide() override;

 protected:
  void fill(Column& content) override;
  void onAppearCompleteHandler() override;
  void onHideCompleteHandler() override;

 private:
  using Buttons = std::vector<std::shared_ptr<SwitchButton>>;
  std::shared_ptr<Row> group(const Buttons& buttons, Callback<int> choose);
  void load(int sort, int timePeriod);  // -1: as before
  void onActivity(const AppActivateDeactivateNote& note);
  void await();
  void show();
  void fail();
  void settle();  // ends the waiting, because an answer has come
  void conceal(Column& notice);
  void reveal(Column& notice, double delay);
  void fadeWords(Column& notice, double to, double delay = 0);
  TweenPtr fade(DisplayObject& part, double to, double delay = 0);
  void clear();

  std::shared_ptr<RankingModel> model_;
  std::int64_t left_ = 0;  // when the player last left the game
  Buttons sorts_, periods_;
  std::shared_ptr<Column> header_;
  const std::shared_ptr<AnimationPool> arrivals_ = make<AnimationPool>();  // pops in the buttons
  SpritePtr body_;
  std::shared_ptr<RankingList> list_;
  std::shared_ptr<BusyIndicator> busy_;
  std::shared_ptr<DelayedCall> patience_;   // shows busy_ when the answer takes long
  std::shared_ptr<Column> empty_, failed_;  // notices: one in place of the rows, one of the whole list
  std::shared_ptr<DeadSet> dark_;           // the picture of the notice failed_
};

}  // namespace quorbel
