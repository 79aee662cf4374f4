#pragma once

#include "play/Question.h"
#include "play/question/QuestionGameLayout.h"
#include "play/question/StruckAnswer.h"
#include "play/question/VerdictSign.h"

namespace quorbel {

// What the player answers with: the three modes, the proposals, or a field to type in. It prepares these
// parts, listens to them and shows the verdict; QuestionScreenAppearController brings them onto the screen.
class AnswerArea : public EventDispatcher {
 public:
  static constexpr const char* MODE = "mode";      // a mode was tapped: its AnswerTypeEnum
  static constexpr const char* ANSWER = "answer";  // the player has answered: take() returns the answer
  explicit AnswerArea(std::shared_ptr<QuestionGameLayout> layout) : layout_(std::move(layout)) {}

  void clear(int gameType);  // takes everything off the screen
  void offerModes();
  void propose(const Question& question, int answerType);
  void askToType();

  // The mode of what is shown; 0: the modes themselves, or nothing.
  int answerType() const { return answerType_; }
  const DisplayObject& lowest() const;  // the lowest part that the player answers with
  // How far a wrong typed answer hangs below the field.
  double hangsBelow() const { return struck_->hangs(); }
  std::string take();  // returns the player's answer, which can't be changed any more
  void close();        // time is up: the player can't touch anything
  void showVerdict(bool isRight, const std::string& rightAnswer);
  void correct(const std::string& rightAnswer);  // shows the right answer instead of a wrong typed one

 protected:
  void build() override;

 private:
  void onProposal(AnswerButton* button);
  void onTyped();
  void judgeTyped(bool isRight, const std::string& rightAnswer);
  void judgeChosen(bool isRight, const std::string& rightAnswer);
  void react(Sprite& answer, bool isRight);  // the answer lets stars fly, or shakes its head
  void inviteToSend();                       // dims OK as long as nothing is typed
  void explain(const char* whyNothing);

  std::shared_ptr<QuestionGameLayout> layout_;
  int gameType_ = 0, answerType_ = 0;
  bool modesOpen_ = false, answersOpen_ = false;
  AnswerButton* chosen_ = nullptr;  // one of the layout's
  std::shared_ptr<StruckAnswer> struck_;
  std::shared_ptr<VerdictSign> tick_, cross_;
};

}  // namespace quorbel
