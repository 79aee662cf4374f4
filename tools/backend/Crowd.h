#pragma once

#include "backend/ChallengeDesk.h"
#include "backend/FriendDesk.h"

namespace quorbel {

// Made-up players of all strengths, so that one person alone finds opponents, friends and news. They take
// their time: what they are asked for they do `patience` seconds later, when somebody looks at his news.
class Crowd {
 public:
  Crowd(Records& records, NewsDesk& news, ChallengeDesk& challenges, std::string content);
  void settle();                             // they live here from now on
  void giveWay(const std::string& account);  // somebody real has it
  void patience(int seconds) { patience_ = seconds; }

  void visit(int user);          // this player looks at his news
  void recordDefence(int user);  // for him to attack

 private:
  void attackWaitingDefences();
  void answerChallenges();
  void sendCredits();
  void challenge(int user);  // once a day
  int score(int player) const;
  Value defence(int player) const;

  Records& records_;
  NewsDesk& news_;
  ChallengeDesk& challenges_;
  std::string content_;
  int patience_ = 60;
  bool settled_ = false;
};

}  // namespace quorbel
