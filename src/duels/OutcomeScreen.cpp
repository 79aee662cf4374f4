#include "duels/OutcomeScreen.h"

#include "core/Dimension.h"
#include "core/Game.h"
#include "core/NavigationNotes.h"
#include "core/SoundEnum.h"
#include "core/TextsEnum.h"
#include "core/ViewRegistry.h"
#include "notes/GameNotes.h"

namespace quorbel {

void OutcomeScreen::add(const char* name, const Backdrop& backdrop, const Words& words) {
  ViewRegistry::screen({.name = name,
                        .make = [words] { return make<OutcomeScreen>(words); },
                        .pictures = {"labels_results"},
                        .backdrop = backdrop});
}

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
  if (words_.canReplay) addButton(TextsEnum::REPLAY, top, [this] { sendNotification(QuestionReplayNote()); });
  addButton(TextsEnum::RETURN, words_.canReplay ? top + 120 : top, [this] { returnToMap(); });
}

void OutcomeScreen::addButton(const char* label, double top, std::function<void()> go) {
  auto button = make<Button>();
  button->labelSetup(
      Value::Map{{"fontName", "DINAlternate-Bold"}, {"width", 300}, {"height", 100}, {"autoSize", "none"}});
  button->text(label);
  button->addEventListener(BaseButton::CLICK, {this, [this, go = std::move(go)] { leave(go); }});
  page_->centre(*button, top);
  page_->addChild(button);
}

// The titles are loaded anew for each game.
void OutcomeScreen::updateVisibility() {
  title_->texture(textureNamed(words_.title));
  title_->sizeToTexture();
  page_->centre(*title_, page_->pageHeight() * 0.16);
}

void OutcomeScreen::onAppearCompleteHandler() {
  BaseCompleteGameScreen::onAppearCompleteHandler();
  constexpr double RAIN = 3;  // seconds
  const std::string title = words_.title;
  const bool isVictory = title == "label_victoire" || title == "label_bravo";
  Game::loopSound().stopAll();
  Game::fxSound().playFx(isVictory ? SoundEnum::DEFI_WIN : SoundEnum::DEFI_LOSE);
  if (!isVictory) return;
  if (!stars_) stars_ = make<ParticleAnim>();
  stars_->place(Dimension::stageWidth() / 2, -10);
  asset()->addChild(stars_);
  stars_->start(RAIN);
}

void OutcomeScreen::hide() {
  if (stars_) stars_->stop(true);
  BaseCompleteGameScreen::hide();
}

}  // namespace quorbel
