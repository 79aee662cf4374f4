#pragma once

#include "duels/missions/MissionStatusIcon.h"
#include "levels/MapQuestionIcon.h"
#include "ui/buttons/ButtonBig.h"

namespace quorbel {

// The parts of WinQuestionScreen and their arrangement for each result. On small and wide stages everything
// is smaller and the token stands further up.
class WinQuestionLayout : public Object {
 public:
  // The states, which tell what the answer has changed in the champion's slots.
  static constexpr int BRAVO_NEW_JETON = 0, BRAVO_IMPROVING = 1, BRAVO_FULL = 2,
                       BRAVO_GOT_MAXIMUM_HAS_ALL = 3, BRAVO_ALL_MAXIMUM = 4,
                       BRAVO_GOT_MAXIMUM_WITHOUT_ALL = 5, BRAVO_FULL_WITH_ALL_MAX = 6,
                       BRAVO_CHAMPION_WAS_BEATEN = 7;
  WinQuestionLayout();

  ImagePtr steps, podium, mcLabel;
  std::shared_ptr<MapQuestionIcon> token;
  std::shared_ptr<MissionStatusIcon> tick;  // stands in place of the token until the tutorial explains tokens
  TextFieldPtr descTF, descTFforBold;
  std::shared_ptr<ButtonBig> nextQuestionBtn;
  std::shared_ptr<Button> returnBtn;

  void arrange(int state);

  // For the tutorial, in this phase
  void customFTUELayout0(int phase);
  void customFTUELayoutI(int phase);
  void customFTUELayoutIII(int phase);

 protected:
  void build() override;

 private:
  struct Arrangement {
    std::string text;  // a second paragraph is written in bold
    const char* big;   // label of the big button; null: hidden
    bool canReturn;
    double first, second = 0;  // gaps between what is shown
  };
  void apply(const Arrangement& arrangement);
  void encourage(const char* big);  // the arrangement while the player doesn't know tokens yet
  void prepareComponents(double pageScale);
  void showToken(bool v);
  void leads(bool alone);  // makes "Retour" the main button when it is the only one
  void init();
  void centre(DisplayObject& part, double top);

  const double W, H;
  const bool small_;
  const double ratio_;
  double buttonSize_;  // the same as on all result screens
};

}  // namespace quorbel
