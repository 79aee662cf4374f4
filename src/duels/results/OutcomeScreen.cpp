#include "duels/results/OutcomeScreen.h"

#include "core/Dimension.h"
#include "core/InGameTextureManager.h"
#include "core/Music.h"
#include "core/SoundEnum.h"
#include "core/TextsEnum.h"
#include "notes/GameNotes.h"

namespace quorbel {

namespace {
constexpr double TITLE_WIDTH = 504, ON_HERO = 44, ON_SEAT = 74, BEFORE_CROWD = 1.4;
}

void OutcomeScreen::build() {
  BaseScreen::build();
  param(DATA, data_);
}

void OutcomeScreen::initializeContent() {
  page_ = make<DesignPage>();
  asset()->addChild(page_);
  content_ = page_->column(words_.head, words_.foot);
  title_ = make<Image>();
  title(words_.title);
  title_->touchable(false);
  seatCrowd(words_.isVictory);
  announce(title_);
  content_->spring();
  fill(*content_);
  addButtons(*content_);
  if (words_.foot == 0) content_->spring(BEFORE_CROWD);
  for (int i = content_->childIndex(title_.get()) + 1; i < content_->numChildren(); ++i)
    follow(content_->childAt(i));
}

void OutcomeScreen::fill(Column& content) {
  content.add(title_, -ON_HERO * roomy());
  content.spring(words_.isVictory ? 0.5 : 0);  // on the floor, below the feet of the arch
  content.add(paragraph(words_.text, STORY, STORY_WIDTH), 30);
  content.spring(0.5);
}

std::shared_ptr<SeatedPlayer> OutcomeScreen::addSeat(Column& content, double scale) {
  using Podium = SeatedPlayer::Podium;
  auto seat = content.add(make<SeatedPlayer>(words_.isVictory ? Podium::Golden : Podium::Dull));
  seat->scale(scale * roomy());
  if (words_.isVictory) hero_ = seat;
  content.add(title_, -ON_SEAT * roomy());
  return seat;
}

void OutcomeScreen::tell(TextField& story, const std::string& text) {
  constexpr double SMALLEST = 0.82, STEP = 0.03;
  story.text(text);
  story.fontSize(SMALLEST * STORY.size);
  const int lines = story.numLines();
  double part = 1;
  do {
    story.fontSize(part * STORY.size);
    part -= STEP;
  } while (story.numLines() > lines && part > SMALLEST);
}

void OutcomeScreen::addButtons(Column& below) {
  below.add(bigButton(TextsEnum::RETURN, {this, &OutcomeScreen::returnHandler}, roomy()), 50);
}

void OutcomeScreen::returnHandler() {
  choose([this] { returnToMap(words_.map); });
}

void OutcomeScreen::title(const std::string& name) {
  title_->texture(textureNamed(name));
  title_->sizeToTexture();
  title_->scale(roomy() * TITLE_WIDTH / title_->ownBounds().width);
}

void OutcomeScreen::updateVisibility() { arrange(); }

void OutcomeScreen::onAppearCompleteHandler() {
  Music::interrupt(words_.isVictory ? SoundEnum::DEFI_WIN : SoundEnum::DEFI_LOSE);
  BaseCompleteGameScreen::onAppearCompleteHandler();
  // No more questions: that makes room for the map's pictures, which come before these go.
  InGameTextureManager::inst().unload({"question", "header_ingame", "championBackground"});
  if (words_.isVictory)
    rejoice();
  else
    regret(title_, hero_);
}

void OutcomeScreen::rejoice() {
  constexpr double RAIN = 3;  // seconds
  rain(RAIN);
  if (hero_) glorify(*hero_);
}

void OutcomeScreen::onHideCompleteHandler() {
  BaseCompleteGameScreen::onHideCompleteHandler();
  title(words_.title);
}

}  // namespace quorbel
