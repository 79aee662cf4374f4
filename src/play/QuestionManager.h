#pragma once

#include "device/Callback.h"
#include "device/Database.h"
#include "play/Question.h"
#include "server/content/MissionVO.h"
#include "server/content/QuizzVO.h"
#include "server/content/ThemeVO.h"

namespace quorbel {

struct Level;

// The questions of the running game. Each request calls back once: true when the first question can be shown,
// false when the content has none for this game. A new request forgets the one before.
class QuestionManager : public Object {
 public:
  using OnReady = Callback<bool>;
  using Mission = std::shared_ptr<MissionVO>;

  void initQuestion(const Level& level, OnReady ready);
  // For a duel against a champion.
  void initQuizz(int championID, int step, const Level& level, OnReady ready);
  void getThemesForFriend(OnReady ready);  // for the defence in a duel between players
  // For the attack in a duel between players.
  void getThemesForFriendByIDs(const std::vector<int>& ids, int defender_theme_id, int attacker_theme_id,
                               OnReady ready);
  void initMission(const Mission& mission, const Level& level, OnReady ready);

  void changeQuizzTo(int index);  // to another of the four offered
  void whenReady(OnReady ready);  // calls back at once, or when the questions have been read
  std::shared_ptr<Question> getNextQuestion();
  bool hasNext() const;

  const std::shared_ptr<Question>& question() const { return question_; }  // in play
  int questionsCurrent() const { return current_; }                        // its index; -1 before the first
  int questionsTotal() const { return total_; }                            // how many the game should have
  const std::vector<QuizzVO>& quizzes() const { return quizzes_; }
  const std::vector<ThemeVO>& themes() const { return themes_; }  // in the order of the quizzes
  bool questionsReady() const { return questionsReady_; }

 private:
  template <class... Args, class Handler>
  Callback<Args...> answer(Handler handler);
  bool begin(const char* name, OnReady ready, int total);
  void loadSet(const QuizzVO& quizz, int limit);
  void take(const Database::Rows& rows, int quizzID = 0);
  void finish(bool ready);

  std::shared_ptr<Question> question_ = std::make_shared<Question>();
  std::vector<QuestionVO> set_;
  std::vector<QuizzVO> quizzes_;
  std::vector<ThemeVO> themes_;
  int current_ = 0, total_ = 0;
  bool reading_ = false, questionsReady_ = false;
  OnReady ready_;
  int request_ = 0;
};

}  // namespace quorbel
