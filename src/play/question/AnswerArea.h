#pragma once

#include "play/Question.h"
#include "play/question/QuestionGameLayout.h"
#include "play/question/StruckAnswer.h"
#include "play/question/VerdictSign.h"

namespace quorbel {

// What the player answers with: the three modes, the proposals, or a field to type in. It prepares the parts
// that are wanted, hears the player and shows the verdict; others bring the parts onto the screen.
class AnswerArea : public EventDispatcher {
 public:
  static constexpr const char* MODE = "mode";      // a mode was tapped: its AnswerTypeEnum
  static constexpr const char* ANSWER = "answer";  // the player has answered: take()
  explicit AnswerArea(std::shared_ptr<QuestionGameLayout> layout) : layout_(std::move(layout)) {}

  void clear(int gameType);  // nothing is left on the screen
  void offerModes();
  void propose(const Question& question, int answerType);
  void askToType();

  int answerType() const { return answerType_; }  // of what is shown; 0: the modes, or nothing
  const DisplayObject& lowest() const;            // of what the player answers with
  double hangsBelow() const { return struck_->hangs(); }
  std::string take();  // the player's answer: nothing can be changed any more
  void close();        // time is up: the player can't touch anything
  void showVerdict(bool isRight, const std::string& rightAnswer);
  void correct(const std::string& rightAnswer);  // in place of a wrong typed answer

 protected:
  void build() override;

 private:
  void onProposal(AnswerButton* button);
  void onTyped();
  void judgeTyped(bool isRight, const std::string& rightAnswer);
  void judgeChosen(bool isRight, const std::string& rightAnswer);
  void react(Sprite& answer, bool isRight);  // with stars, or by shaking its head
  void inviteToSend();  // as long as nothing is typed, OK looks as if it had nothing to do
  void explain(const char* whyNothing);

  std::shared_ptr<QuestionGameLayout> layout_;
  int gameType_ = 0, answerType_ = 0;
  bool modesOpen_ = false, answersOpen_ = false;
  AnswerButton* chosen_ = nullptr;  // one of the layout's
  std::shared_ptr<StruckAnswer> struck_;
  std::shared_ptr<VerdictSign> tick_, cross_;
};

}  // namespace quorbel
