#include "play/registerViews.h"

#include "core/ViewRegistry.h"
#include "play/question/QuestionGameScreen.h"
#include "play/result/LoseQuestionScreen.h"
#include "play/result/WinQuestionScreen.h"

namespace quorbel {

void registerPlayViews() {
  ViewRegistry::screen({.name = QuestionGameScreen::NAME, .make = view<QuestionGameScreen>});
  ViewRegistry::screen(
      {.name = WinQuestionScreen::NAME, .make = view<WinQuestionScreen>, .backdrop = Backdrop::WON_AT_ONCE});
  ViewRegistry::screen(
      {.name = LoseQuestionScreen::NAME, .make = view<LoseQuestionScreen>, .backdrop = Backdrop::LOST});
}

}  // namespace quorbel
