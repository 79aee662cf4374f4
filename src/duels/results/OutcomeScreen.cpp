#include "duels/results/OutcomeScreen.h"

#include "core/Dimension.h"
#include "core/Game.h"
#include "core/SoundEnum.h"
#include "core/TextsEnum.h"
#include "core/ViewRegistry.h"
#include "notes/GameNotes.h"

namespace quorbel {

namespace {
constexpr double TITLE_WIDTH = 504;
}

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
  auto page = make<DesignPage>();
  asset()->addChild(page);
  content_ = page->column();
  title_ = make<Image>();
  title(words_.title);
  title_->touchable(false);
  _popIn->add(title_);
  content_->spring();
  fill(*content_);
  addButtons(*content_);
  content_->spring();
}

void OutcomeScreen::fill(Column& content) {
  title_->scale(1.2);
  content.add(title_);
  text_ = words(words_.text, styles::TEXT.white().sized(32), 500, 230);
  content.add(boxed(text_, 590, 270, "question_panel_lilac"), 30);
}

void OutcomeScreen::addButtons(Column& below) {
  const auto replay = [this] { choose([this] { startGame(QuestionReplayNote()); }); };
  if (words_.canReplay) below.add(bigButton(TextsEnum::REPLAY, {this, replay}), 60);
  below.add(button(TextsEnum::RETURN, 210, {this, &OutcomeScreen::returnHandler}),
            words_.canReplay ? 24 : 70);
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
