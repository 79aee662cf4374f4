#pragma once

#include "duels/Chair.h"
#include "duels/scores/ScorePanel.h"
#include "server/content/MissionVO.h"

namespace quorbel {

// What the game is about, below the answers: the score and the champion's seat in duels, the objective in
// missions, nothing in a single question.
class QuestionGameScreenFooter : public Sprite {
 public:
  void playerInfo(const std::shared_ptr<PlayerInfo>& player) { scorePanel->playerInfo(player); }
  std::shared_ptr<MissionVO> mission;  // to be set before the game type of a mission
  int gameType() const { return gameType_; }
  void gameType(int v);  // a GameTypeEnum

  std::shared_ptr<ScorePanel> scorePanel;
  std::shared_ptr<Chair> chair;
  ImagePtr footer;
  double drop = 0;  // how much lower its picture stands in duels

  // The places of both on the stage, as they were at updateHelpers().
  double scorePanelY() const { return scorePanelY_; }
  double chearY() const { return chearY_; }
  void updateHelpers();
  double horizon() const;  // above this y one sees what is behind the footer

 protected:
  void build() override;

 private:
  void showMission();

  int gameType_ = 0;
  double scorePanelY_ = 0, chearY_ = 0;
  TextFieldPtr caption_, objective_;
  ImagePtr tick_;
};

}  // namespace quorbel
