#pragma once

#include <string>
#include <vector>

#include "core/AbstractModel.h"
#include "core/PlayerSettings.h"
#include "player/UserInfo.h"

namespace quorbel {

class Achievements;
class ChampionInfo;
class GameLauncher;
class ProfileWatch;
class Question;
class QuestionGameTimer;
class QuestionManager;
struct QuestionCompleteNote;

// The game itself: starts every game and takes its credits, judges answers and counts the result. It
// remembers the last game, so that the player can play it again.
class Model : public AbstractModel {
 public:
  static Model& instance();
  static bool exists();  // for callers that must not create it
  // The player's profile. This makes the model first, because the model passes on every
  // change of the profile.
  static const std::shared_ptr<UserInfo>& player() {
    instance();
    return UserInfo::instance();
  }
  ~Model() override;

  static bool getSetting(Setting setting) { return PlayerSettings::inst().get(setting); }
  static void setSetting(Setting setting, bool value) { PlayerSettings::inst().set(setting, value); }

  void setPlayerInfo(const Value& data, bool needSave = true) { player()->setFBinfo(data, needSave); }
  void checkAchievements(const std::vector<std::string>& ids = {});  // without ids it checks all badges
  static Achievements& ach();

  // Start of a game. When the player has too few credits, a popup says so and nothing starts, but
  // replayGame() then asks for the refused game.
  void preInitQuestionGame(int level, int championIndex, int questionIndex);
  void preInitChampionGame(int level, int championIndex, bool superChampion = false);
  void preInitActualChampionGame();  // a duel against the champion of the last game
  void preInitFriendGame(int gameType);
  void preInitMissionGame(int level, int championIndex);  // plays the current mission
  void nextQuestion();                                    // the champion's next slot
  void replayGame();

  bool isEnergyEnough(int gameType, int level, int championIndex, bool showPopup = true);

  // During a game
  bool playing() const { return launcher_ != nullptr; }
  // Ends the game without a result. Showing any screen that isn't part of a game does the same.
  void leaveGame();
  // A CheckAnswerCompleteNote brings the verdict.
  void checkPlayerAnswer(const std::string& answer, int mode);
  void changeQuizzTo(int index);  // the player picked another theme
  void checkQuestionTimer();      // sends a time-out again that had to wait

  const Question& question() const;  // the one in play

  int gameType() const { return gameType_; }
  void gameType(int v) { gameType_ = v; }
  int currentLevel() const { return level_; }  // position on the map from 1; -1 before the first game
  int currentQuestion() const { return questionIndex_; }

 protected:
  void build() override;

 private:
  int getCost(int gameType, int level, int championIndex) const;
  void startGame(int gameType, int level, int championIndex, int questionIndex);
  void onLaunchFailed(int cost);
  void onQuestionComplete(const QuestionCompleteNote& question);
  void goOn(bool more);
  void endGame();

  std::shared_ptr<ProfileWatch> profile_;
  std::shared_ptr<ChampionInfo> playerAI_;
  std::shared_ptr<QuestionManager> questions_;
  std::shared_ptr<QuestionGameTimer> timer_;
  std::shared_ptr<GameLauncher> launcher_;
  int gameType_ = 0, level_ = -1, champion_ = 0, questionIndex_ = 0;
  int answerResult_ = 0;  // mode of the last answer when it was right, else 0
};

}  // namespace quorbel
