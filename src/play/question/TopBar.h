#pragma once

#include "core/AbstractView.h"
#include "duels/missions/MissionProgressBar.h"
#include "play/question/Contenders.h"
#include "play/question/Countdown.h"
#include "play/question/TokenRow.h"
#include "play/question/TrayLid.h"

namespace quorbel {

struct MissionProgressUpdateNote;
struct PauseGameForTokensPurchaseNote;
struct QuestionTimerNote;

// The header of the question screen: the countdown between the players' faces, the theme, and what the game
// is played for, which is tokens or the progress of a mission. The same object serves every game;
// setModeAndTokens() changes its look. It follows the countdown by itself.
class TopBar : public AbstractView {
 public:
  static Rectangle TOKEN_PANEL();  // place of the tokens in a bar of the usual height
  Rectangle tokensPlace() const;   // where the tokens are on the stage

  void width(double v);
  double height() const;  // where its lower edge is
  void height(double v);

  void setModeAndTokens(int gameType, const std::vector<int>& tokens = {});  // the points of the slots
  void currentQuestion(int slot) { tokens_->select(slot); }
  void useToken(int group, int answerType);  // group 0: tokens with one colour
  void updateTokens(const TokenRow::Counts& counts) { tokens_->showGroups(counts); }
  void setPlayer1(const std::shared_ptr<PlayerInfo>& player) { contenders_->player(player); }
  void setPlayer2(const std::shared_ptr<PlayerInfo>& player);
  // Reacts to an answer: `answerResult` is its mode when it was right, else 0. A mission's
  // progress moves at once.
  void react(int answerResult);
  void calm() { contenders_->calm(); }
  void theme(const std::string& label) { theme_->text(label); }
  void color(std::uint32_t rgb);

  void time(double seconds) { countdown_->time(seconds); }
  bool locked() const { return countdown_->locked(); }
  void locked(bool v);  // the countdown stands still; never in a mission
  void isGlobalTimer(bool v) { countdown_->isGlobal = v; }
  void resetTimerAnimation(bool force = false) { countdown_->endPulse(force); }

  void updateVisibility(int tutorialPhase);
  bool tokenVisibility() const { return tokenVisibility_; }
  const TextFieldPtr& timerTF() const { return countdown_->number(); }
  void updateTextures();  // takes the pictures of the present game

 protected:
  void initializeContent() override;

 private:
  void onTick(const QuestionTimerNote& note);
  void onPause(const PauseGameForTokensPurchaseNote& note);
  void onMissionProgress(const MissionProgressUpdateNote& note);
  void showMission();
  void arrangeTray();
  void layout();
  void placeTimer();

  int gameType_ = 0;
  double width_ = 0, height_ = 0;
  std::uint32_t color_ = 0xAA28FF;
  bool tokenVisibility_ = true;
  ImagePtr bar_;
  std::shared_ptr<TrayLid> lid_;
  ImagePtr logo_;  // shown as long as the tutorial has no countdown
  ImagePtr sign_;  // shown when there is no opponent
  TextFieldPtr theme_;
  std::shared_ptr<Countdown> countdown_;
  std::shared_ptr<TokenRow> tokens_;
  std::shared_ptr<Contenders> contenders_;
  std::shared_ptr<MissionProgressBar> progress_;
};

}  // namespace quorbel
