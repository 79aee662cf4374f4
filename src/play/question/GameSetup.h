#pragma once

#include "play/question/QuestionGameLayout.h"
#include "play/question/QuestionScreenModel.h"

namespace quorbel {

// Prepares the question screen for a new game, as the note of each kind of game tells: who plays, for what
// and against whom.
class GameSetup : public Core {
 public:
  GameSetup(QuestionGameLayout& layout, QuestionScreenModel& model) : layout_(layout), model_(model) {}
  Callback<const std::vector<int>&> onBegin;  // with the tokens that the player brings

 protected:
  void build() override;

 private:
  void forToken(const Notification& note);
  void againstChampion(const Notification& note);
  void againstSuperChampion(const Notification& note);
  void againstPlayer(const Notification& note);
  void forMission(const Notification& note);
  void setUp(int gameType, const std::vector<int>& tokens, const std::shared_ptr<PlayerInfo>& player,
             const std::shared_ptr<PlayerInfo>& opponent, int questions);

  QuestionGameLayout& layout_;
  QuestionScreenModel& model_;
};

}  // namespace quorbel
