#pragma once

#include <vector>

#include "play/question/IQuestionScreenShow.h"
#include "play/question/QuestionGameLayout.h"
#include "ui/motion/AnimationPool.h"
#include "ui/motion/ScaleAnimation.h"

namespace quorbel {

// Brings the parts of the question screen in, one after another, and takes them away again. Each part begins
// or ends its way in the place that QuestionGameLayout gave it. A new call ends what still moves; whoever was
// to be told about that isn't called any more.
class QuestionScreenAppearController : public Object, public IQuestionScreenShow {
 public:
  explicit QuestionScreenAppearController(std::shared_ptr<QuestionGameLayout> layout)
      : layout_(std::move(layout)) {}

  void container(const SpritePtr& v);  // the screen's display
  QuestionPanel& panel() const;        // the panel for this type of game
  // Ends every motion: parts that were coming stand in their places, parts that were leaving are gone.
  void settle();
  void hurry();  // what still comes in is there at once
  // Lets the button of the chosen mode fly to the panel's corner, where its icon will hang. The others leave.
  void takeMode(int answerType);

  void gameType(int v) override { gameType_ = v; }
  void showLogo() override;
  void hideLogo(Callback<> done) override;
  void showTopBar(Done done, const std::string& state) override;
  void showQuestionBar(Done done, const std::string& state) override;
  void showChooseAnswers(Done done, const std::string& state) override;
  void showAnswersQuestion(int count, Done done, const std::string& state) override;
  void showCash(Done done, const std::string& state) override;
  void showUI(const std::string& state, Done done) override;
  void hideUI(Callback<> done, int questionState) override;

  void inputEditable(bool v) override { layout_->input->editable(v); }
  bool inputIsUntouched() const override;
  void onInputTouched(Callback<> touched) override;
  void invite(bool focus) override;

 protected:
  void build() override;

 private:
  using Parts = std::vector<DisplayPtr>;
  Parts controlsOf(int questionState) const;
  Parts partsOf(int questionState) const;  // the controls and the question's panel
  void enter(AnimationPool& pool, const Parts& parts, double step, Done done, const std::string& state);
  void begin(const Parts& parts);
  void onEntered();
  void onLeft();

  std::shared_ptr<QuestionGameLayout> layout_;
  std::weak_ptr<Sprite> container_;
  int gameType_ = 0;
  std::shared_ptr<AnimationPool> pool_, silentPool_;
  Parts moving_;
  bool leaving_ = false;
  Done entered_;
  std::string state_;
  Callback<> left_, inputTouched_;
  ImagePtr logo_;
  SpritePtr party_;  // behind the logo
  std::shared_ptr<ScaleAnimation> logoLeaves_;
};

}  // namespace quorbel
