#pragma once

#include "notes/GameNotes.h"
#include "play/question/QuestionGameLayout.h"
#include "play/question/QuestionScreenModel.h"

namespace quorbel {

// Prepares the question screen for a new game. Each type of game sends a note that tells who plays, for
// what and against whom.
class GameSetup : public Core {
 public:
  GameSetup(QuestionGameLayout& layout, QuestionScreenModel& course) : layout_(layout), course_(course) {}
  // Called with the tokens that the player has won from the champion.
  Callback<const std::vector<int>&> onBegin;

 protected:
  void build() override;

 private:
  void forToken(const InitQuestionGameNote& game);
  void againstChampion(const InitChampionGameNote& game);
  void againstSuperChampion(const InitSuperChampionGameNote& game);
  void againstPlayer(const InitFriendGameNote& game);
  void forMission(const InitMissionGameNote& game);
  void setUp(int gameType, const std::vector<int>& tokens, const std::shared_ptr<PlayerInfo>& player,
             const std::shared_ptr<PlayerInfo>& opponent, int questions);

  QuestionGameLayout& layout_;
  QuestionScreenModel& course_;
};

}  // namespace quorbel
