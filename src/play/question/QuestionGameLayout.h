#pragma once

#include <array>
#include <map>

#include "input/NativeInputControl.h"
#include "play/question/AnswerTypeButton.h"
#include "play/question/QuestionGameScreenFooter.h"
#include "play/question/QuestionPanelThematic.h"
#include "play/question/Rival.h"
#include "play/question/TopBar.h"
#include "stage/Tween.h"
#include "ui/buttons/AnswerButton.h"
#include "ui/buttons/Button.h"

namespace quorbel {

// All parts of the question screen and their places. It knows nothing of the game, and the same object serves
// every game. It remembers the place and size that it gave to a part, for whoever moves the part.
class QuestionGameLayout : public Object {
 public:
  static constexpr const char* INPUT_HINT = "Saisissez votre réponse";

  QuestionGameLayout();
  static const std::shared_ptr<QuestionGameLayout>& instance();  // chosen for the size of the stage

  std::shared_ptr<TopBar> topBar;
  std::shared_ptr<QuestionPanel> questionPanel;
  std::shared_ptr<QuestionPanelThematic> questionPanelThematic;
  std::array<std::shared_ptr<AnswerTypeButton>, 3> answerTypes;  // DUO, CARRE, CASH
  std::array<std::shared_ptr<AnswerButton>, 4> answers;
  std::shared_ptr<NativeInputControl> input;
  std::shared_ptr<Button> okBtn;
  std::shared_ptr<QuestionGameScreenFooter> footer;
  std::shared_ptr<Rival> rival;  // sits in front of the footer

  virtual void updateUI();  // called once, before anything is shown
  void initChooseAnswerType(bool gameTypeIsQuestion);
  void initPlayDuo(bool gameTypeIsQuestion);
  void initPlayCarre(bool gameTypeIsQuestion);
  virtual void initPlayCash(int gameType);
  void centreInput(double seconds);         // after the OK button has gone
  void seatRival(bool gameTypeIsQuestion);  // called before each game
  // Seats the rival in the middle while the guide speaks and there is nothing else to see.
  void giveRivalTheStage();
  // In a question game: seats the rival below the answer modes, or beside the lowest one.
  void seatRivalAtModes();
  // In a question game: seats the rival below the proposals or the field, and what hangs from it.
  void seatRivalBelow(const DisplayObject& lowest, double hanging = 0);
  // Sinks the footer out of the stage, or brings it back; so does the rival, unless `withRival` is false.
  void clearFoot(bool clear, double seconds, bool withRival = true);

  ImagePtr MakeLogo() const;  // the logo in the middle of the stage

  void putToRest(DisplayObject& part) const;  // back to the place and size that it was given here
  double restScale(const DisplayObject& part) const;

 protected:
  void build() override;
  void place(DisplayObject& part, double x, double y, double scale = 1);
  void setupInput(int gameType, Value::Map style, Value::Map hint);
  double panelBottom() const;

  const double W, H, rs;
  double duoHeight, carreHeight;
  double duelDrop = 0;  // duels and missions: how far the proposals stand below the middle of their room

 private:
  void arrangeFooter();
  void seatRival(double middle, double below, double scale);
  double answersTop(double height, double questionDrop, bool gameTypeIsQuestion) const;

  struct Rest {
    double x, y, scale;
  };
  std::map<const DisplayObject*, Rest> rests_;
  double emptyAreaHeight_ = 0;
  TweenPtr clearing_;
};

}  // namespace quorbel
