#include "server/login/InformationPopup.h"

#include "core/Game.h"
#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"
#include "server/login/ProgressLossPopup.h"
#include "server/login/ProgressSummary.h"

namespace quorbel {

namespace {
constexpr double CARD = 0.93, APART = 18;  // APART: the question from what leads to it
}

void InformationPopup::fill(Column& content) {
  _closeButton->visible(false);
  const std::string text = TextsEnum::INFO_POPUP;
  const auto question = text.rfind('\n');
  content.add(paragraph(text.substr(0, question), styles::CAPTION, WIDTH));
  content.add(paragraph(text.substr(question + 1), styles::BUTTON.sized(36), WIDTH), APART);
  for (std::size_t i = 0; i < cards_.size(); ++i) {
    content.spring();
    cards_[i] = content.add(make<UserInfoButton>(int(i) + 1));
    cards_[i]->scale(CARD);
    cards_[i]->name("Progression " + std::to_string(i + 1));
    cards_[i]->addEventListener(BaseButton::CLICK, {this, [this, i] { consider(i); }});
  }
  content.spring(0.7);
  content.add(paragraph("Ce que vous avez acheté vous reste.", styles::HINT, WIDTH));
}

void InformationPopup::data(Params value) {
  FramedPopup::data(std::move(value));
  if (!_data) return;
  chosen_ = false;
  cards_[0]->userData(_data.get(USER_INFO1));
  cards_[1]->userData(_data.get(USER_INFO2));
}

// Whoever would give up the better one is told first what that is.
void InformationPopup::consider(std::size_t card) {
  const Value &kept = cards_[card]->userData(), &lost = cards_[1 - card]->userData();
  if (!ProgressSummary::of(kept).isBehind(ProgressSummary::of(lost))) return choose(card);
  const Callback<> agreed{this, [this, card] { choose(card); }};
  sendNotification(ShowPopupNote(ProgressLossPopup::NAME,
                                 {ProgressLossPopup::LOST(lost), ProgressLossPopup::AGREED(agreed)}));
}

void InformationPopup::choose(std::size_t card) {
  chosen_ = true;
  hide();
  _data.get(CALLBACK)(cards_[card]->userData(), cards_[1 - card]->userData());
}

void InformationPopup::hide() {
  if (chosen_ || !_data.get(CALLBACK)) FramedPopup::hide();
}

// The pictures are needed once in a player's life.
void InformationPopup::onHideCompleteHandler() {
  FramedPopup::onHideCompleteHandler();
  Game::unloadTextures({TEXTURES});
  sendNotification(RemoveViewInstanceNote(NAME, RemoveViewInstanceNote::TYPE_POPUP));
}

}  // namespace quorbel
