#include "duels/OutcomeScreen.h"

#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"
#include "play/GameNotes.h"

namespace quorbel {

void OutcomeScreen::build() {
  BaseScreen::build();
  param("data", data_);
}

void OutcomeScreen::initializeContent() {
  page_ = make<DesignPage>();
  asset()->addChild(page_);
  title_ = make<Image>();
  page_->addChild(title_);
  text_ = make<TextField>(560, 250, words_.text, "DINAlternate-Bold", 30, 0xFFFFFF);
  text_->autoScale(true);
  auto board = panel("question_panel_lilac", 580, 290);
  page_->centre(*board, page_->pageHeight() * 0.33);
  page_->centre(*text_, board->y() + 15);
  page_->addChild(board);
  page_->addChild(text_);

  const double top = page_->pageHeight() * 0.66;
  const auto toMap = [this] { sendNotification(ShowScreenNote("MapScreen")); };
  if (words_.canReplay) addButton(TextsEnum::REPLAY, top, [this] { sendNotification(QuestionReplayNote()); });
  addButton(TextsEnum::RETURN, words_.canReplay ? top + 120 : top, toMap);
}

void OutcomeScreen::addButton(const char* label, double top, std::function<void()> go) {
  auto button = make<Button>();
  button->labelSetup(
      Value::Map{{"fontName", "DINAlternate-Bold"}, {"width", 300}, {"height", 100}, {"autoSize", "none"}});
  button->text(label);
  button->addEventListener(BaseButton::CLICK, {this, std::move(go)});
  page_->centre(*button, top);
  page_->addChild(button);
}

// The titles are loaded anew for each game.
void OutcomeScreen::updateVisibility() {
  title_->texture(textureNamed(words_.title));
  title_->sizeToTexture();
  page_->centre(*title_, page_->pageHeight() * 0.16);
}

}  // namespace quorbel
