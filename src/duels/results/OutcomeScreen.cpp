#include "duels/results/OutcomeScreen.h"

#include "core/Dimension.h"
#include "core/Game.h"
#include "core/SoundEnum.h"
#include "core/TextsEnum.h"
#include "notes/GameNotes.h"

namespace quorbel {

namespace {
constexpr double TITLE_WIDTH = 504, BOX_WIDTH = 614, TEXT_WIDTH = 546, ABOVE_TEXT = 46,
                 RIM = 7;  // of the box, below only
}

void OutcomeScreen::build() {
  BaseScreen::build();
  param("data", data_);
}

void OutcomeScreen::initializeContent() {
  auto page = make<DesignPage>();
  asset()->addChild(page);
  content_ = page->column(0, words_.foot);
  title_ = make<Image>();
  title(words_.title);
  title_->touchable(false);
  popIn_->add(title_);
  content_->spring();
  fill(*content_);
  addButtons(*content_);
  if (words_.foot == 0) content_->spring();
}

void OutcomeScreen::fill(Column& content) {
  content.add(title_);
  text_ = paragraph("", styles::TEXT.white().sized(34), TEXT_WIDTH);
  text_->letterSpacing(-1);
  text_->place((BOX_WIDTH - TEXT_WIDTH) / 2, ABOVE_TEXT - RIM);
  box_ = panel("question_panel_lilac");
  box_->width(BOX_WIDTH);
  auto board = make<Sprite>();
  board->addChildren(box_, text_);
  content.add(board, 30);
  text(words_.text);
}

void OutcomeScreen::text(const std::string& v) {
  text_->text(v);
  box_->height(text_->height() + 2 * ABOVE_TEXT);
  arrange();
}

void OutcomeScreen::addButtons(Column& below) {
  below.add(bigButton(TextsEnum::RETURN, {this, &OutcomeScreen::returnHandler}), 50);
}

void OutcomeScreen::returnHandler() {
  choose([this] { returnToMap(words_.map); });
}

void OutcomeScreen::title(const std::string& name) {
  title_->texture(textureNamed(name));
  title_->sizeToTexture();
  title_->scale(TITLE_WIDTH / title_->ownBounds().width);
}

void OutcomeScreen::updateVisibility() { arrange(); }

void OutcomeScreen::onAppearCompleteHandler() {
  BaseCompleteGameScreen::onAppearCompleteHandler();
  constexpr double RAIN = 3;  // seconds
  Game::loopSound().stopAll();
  Game::fxSound().playFx(words_.isVictory ? SoundEnum::DEFI_WIN : SoundEnum::DEFI_LOSE);
  if (!words_.isVictory) return;
  if (!stars_) stars_ = make<ParticleAnim>();
  stars_->place(Dimension::stageWidth() / 2, -10);
  asset()->addChildAt(stars_, 0);  // behind what is to be read
  stars_->start(RAIN);
}

void OutcomeScreen::onHideCompleteHandler() {
  BaseCompleteGameScreen::onHideCompleteHandler();
  title(words_.title);
}

void OutcomeScreen::hide() {
  if (stars_) stars_->stop(true);
  BaseCompleteGameScreen::hide();
}

}  // namespace quorbel
