#pragma once

#include <string>

#include "device/Callback.h"

namespace quorbel {

// What QuestionScreenModel can let the question screen show, without knowing how it looks. `done` is called
// when the parts have arrived, with the state that was given.
class IQuestionScreenShow {
 public:
  using Done = Callback<const std::string&>;
  virtual ~IQuestionScreenShow() = default;

  virtual void gameType(int v) = 0;
  virtual void showLogo() = 0;
  virtual void hideLogo(Callback<> done) = 0;
  virtual void showTopBar(Done done, const std::string& state) = 0;
  virtual void showQuestionBar(Done done, const std::string& state) = 0;
  virtual void showChooseAnswers(Done done, const std::string& state) = 0;
  virtual void showAnswersQuestion(int count, Done done, const std::string& state) = 0;
  virtual void showCash(Done done, const std::string& state) = 0;
  virtual void showUI(const std::string& state, Done done) = 0;  // the question with the parts of the state
  virtual void hideUI(Callback<> done, int questionState) = 0;

  // The field of the typed answer
  virtual void inputEditable(bool v) = 0;
  virtual bool inputIsUntouched() const = 0;            // the player hasn't answered yet
  virtual void onInputTouched(Callback<> touched) = 0;  // called the next time that the player touches it
  virtual void invite(bool focus) = 0;  // shows the hint; with the focus, the first key replaces it
};

}  // namespace quorbel
