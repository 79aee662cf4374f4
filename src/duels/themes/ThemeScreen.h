#pragma once

#include "core/BaseScreen.h"
#include "server/content/ThemeVO.h"
#include "stage/TextField.h"

namespace quorbel {

// The themes of a duel: who plays which. They are given out by themselves, shown for a moment, and
// "selectionThemeCompleteNote" is sent.
class ThemeScreen : public BaseScreen {
 public:
  static constexpr const char* NAME = "ThemeScreen";
  static constexpr double SHOWN = 2;  // seconds

 protected:
  void build() override;
  void initializeContent() override;
  void onAppearCompleteHandler() override;

 private:
  void data(const Params& duel);
  void complete();

  int player_ = 0, opponent_ = 1;  // indexes into the four themes
  TextFieldPtr owners_[2], themes_[2];
};

}  // namespace quorbel
