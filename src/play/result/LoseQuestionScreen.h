#pragma once

#include "core/MainScreens.h"
#include "play/result/QuestionResultScreen.h"
#include "ui/Pictures.h"
#include "ui/buttons/ButtonBig.h"
#include "ui/layout/Stack.h"

namespace quorbel {

// The screen after a lost question game. It offers another try, or the way back to the map.
class LoseQuestionScreen : public QuestionResultScreen {
 public:
  static constexpr const char* NAME = MainScreens::QUESTION_LOST;

 protected:
  void initializeContent() override;
  void updateVisibility() override;
  void onAppearCompleteHandler() override;

  std::shared_ptr<Column> content_;
  DisplayPtr cross_;
  ImagePtr _mcLabel;
  std::shared_ptr<ButtonBig> _replayBtn;
  std::shared_ptr<Button> _returnBtn;
};

}  // namespace quorbel
