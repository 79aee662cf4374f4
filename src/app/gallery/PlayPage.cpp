/*
 * Shows the pieces used in play: tokens, small tokens, answer type buttons and answer buttons. The
 * first three kinds are collected into one row each, and the answers follow in pairs, one state
 * per button.
 */
#include "app/gallery/GalleryPage.h"
#include "play/question/AnswerTypeButton.h"
#include "ui/buttons/AnswerButton.h"
#include "ui/tokens/MiniToken.h"
#include "ui/tokens/Token.h"

namespace quorbel {

void showPlay(GalleryPage& page) {
  std::vector<GalleryPage::Sample> large, small, modes;
  for (int points = 1; points <= Token::STEPS_COUNT; ++points) {
    auto token = make<Token>();
    token->scale(0.5);
    token->setPoints(points, 0.5);
    large.push_back({token, std::to_string(points)});
  }
  // Steps through the kinds as plain integers, with both ends included, and captions each with its
  // number.
  for (int kind = TokenParts::EMPTY; kind <= TokenParts::TRICOLOR; ++kind) {
    auto token = make<MiniToken>();
    token->type(kind);
    small.push_back({token, "genre " + std::to_string(kind)});
  }
  for (int type = 1; type <= 3; ++type) {
    auto mode = make<AnswerTypeButton>(type);
    mode->scale(0.7);
    // The middle of the three is disabled, to be compared with its neighbours.
    mode->enabled(type != 2);
    modes.push_back({mode, type == 2 ? "inactif" : ""});
  }
  page.row(large);
  page.row(small);
  page.row(modes);
  const char* texts[] = {"Ré",
                         "Le boulevard périphérique",
                         "Anticonstitutionnellement",
                         "Une réponse vraiment très longue, qui doit pourtant tenir dans sa case",
                         "42 🎉",
                         ""};
  // Takes states two at a time: 0 and 1, 2 and 3, 4 and 5. The same index picks the text, so the
  // table needs an entry for each state; the last is empty to show a button without words.
  for (int state = 0; state < 6; state += 2) {
    std::vector<GalleryPage::Sample> pair;
    for (int i = state; i < state + 2; ++i) {
      auto answer = make<AnswerButton>(AnswerButton::TYPE_CARRE, i, false, true);
      answer->text(texts[i]);
      answer->width(250);
      pair.push_back({answer, "état " + std::to_string(i)});
    }
    page.row(pair);
  }
}

}  // namespace quorbel
