#pragma once

#include "backend/ChallengeDesk.h"
#include "backend/FriendDesk.h"

namespace quorbel {

// Made-up players of all strengths on the stand-in server, so that one person alone finds opponents, friends
// and news. They take their time: what they are asked for they do after `patience` seconds, as soon as a
// player looks at his news.
class Crowd {
 public:
  Crowd(Records& records, NewsDesk& news, ChallengeDesk& challenges, std::string content);
  void settle();                             // adds those whose accounts no real player has
  void giveWay(const std::string& account);  // a real player has this account from now on
  void patience(int seconds) { patience_ = seconds; }

  void visit(int user);          // called when this player looks at his news
  void recordDefence(int user);  // one of them records a defence for this player to attack

 private:
  void leave(const Value& player);
  void attackWaitingDefences();
  void answerChallenges();
  void sendCredits();
  void challenge(int user);  // one of them challenges this player, once a day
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
