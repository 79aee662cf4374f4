#include "play/registerViews.h"

#include "core/ViewRegistry.h"
#include "play/question/QuestionGameScreen.h"
#include "play/result/LoseQuestionScreen.h"
#include "play/result/WinQuestionScreen.h"

namespace quorbel {

void registerPlayViews() {
  ViewRegistry::screen(QuestionGameScreen::NAME, [] { return make<QuestionGameScreen>(); });
  ViewRegistry::screen(WinQuestionScreen::NAME, [] { return make<WinQuestionScreen>(); });
  ViewRegistry::screen(LoseQuestionScreen::NAME, [] { return make<LoseQuestionScreen>(); });
}

}  // namespace quorbel
