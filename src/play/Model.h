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

// The game itself: starts every game and takes its credits, judges answers and counts the result. After a
// game it still describes that game, so that it can be played again.
class Model : public AbstractModel {
 public:
  static Model& instance();
  static bool exists();  // for callers that must not create it
  // Asks for the model first: it passes every change of the profile on.
  static const std::shared_ptr<UserInfo>& player() {
    instance();
    return UserInfo::instance();
  }
  ~Model() override;

  static bool getSetting(Setting setting) { return PlayerSettings::inst().get(setting); }
  static void setSetting(Setting setting, bool value) { PlayerSettings::inst().set(setting, value); }

  void setPlayerInfo(const Value& data, bool needSave = true) { player()->setFBinfo(data, needSave); }
  void checkAchievements(const std::vector<std::string>& ids = {});  // none: all
  static Achievements& ach();

  // Start of a game. Without enough credits a popup says so and nothing starts, but replayGame() then asks
  // for the refused game.
  void preInitQuestionGame(int level, int championIndex, int questionIndex);
  void preInitChampionGame(int level, int championIndex, bool superChampion = false);
  void preInitActualChampionGame();  // the champion of the last game
  void preInitFriendGame(int gameType);
  void preInitMissionGame(int level, int championIndex);  // the current mission
  void nextQuestion();                                    // the champion's next slot
  void replayGame();

  bool isEnergyEnough(int gameType, int level, int championIndex, bool showPopup = true);

  // During a game
  bool playing() const { return launcher_ != nullptr; }
  void leaveGame();  // without a result; so does every screen that isn't part of a game
  void checkPlayerAnswer(const std::string& answer, int mode);  // answers with "checkAnswer"
  void changeQuizzTo(int index);                                // the player picked another theme
  void checkQuestionTimer();                                    // repeats a time-out that had to wait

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
