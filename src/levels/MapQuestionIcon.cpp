/*
 * Stacks a card and a token in one place and shows one of them, depending on the points.
 * setPoints() is where the state changes: it picks the visible side, may start the turn between
 * them, and then lets the gleam run or stop. The gleam runs only while the slot is empty and on
 * the stage, so coming and going there checks it again.
 */
#include "levels/MapQuestionIcon.h"

#include <algorithm>

#include "core/Constants.h"
#include "levels/Aura.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {

constexpr double AS_TOKEN = 212.0 / 292;    // the ring and what it holds, in the size of a token
constexpr double TURN = 0.24, EDGE = 0.08;  // seconds; what is seen of it from the side
constexpr double SHINE = 0.9, LIGHT_SCALE = 1.45;
constexpr double FIRST_WAITS[] = {2.5, 3.5, 4.5, 5, 4, 3}, OTHER_WAIT = 1;  // seconds

ImagePtr centred(const char* name, double scale = 1) {
  auto image = picture(name, scale);
  image->centrePivot();
  return image;
}

}  // namespace

void MapQuestionIcon::build() {
  BaseButton::build();
  const auto shadow = make<Aura>("soft_disc");
  shadow->scale(1.75);
  shadow->color(0);
  shadow->alpha(0.2);
  shadow->place(-24, 34);  // as that of a champion
  const auto light = make<Aura>("opponent_light");
  light->scale(LIGHT_SCALE);
  light_ = light;
  addChild(shadow);
  const auto ground = centred("avatar_background", AS_TOKEN);
  ground->color(Constants::CHAMPION_GROUND_COLOR);
  empty_ = make<Sprite>();
  empty_->addChildren(light, ground, centred("card", 1.8 * AS_TOKEN),
                      centred("border_question_icon", AS_TOKEN));
  addChild(empty_);
  token_ = make<Token>();
  addChild(token_);
  // The gleam takes its bounds from the token, so the token must be built before it.
  blink_ = make<BlinkAnimation>("avatar_background", token_->getTokenBounds());
  blink_->init(this, SHINE);
  // Comes last because it uses the card, the token and the gleam.
  setPoints(0);
}

void MapQuestionIcon::setPoints(int value, double delay, bool withAnimation) {
  // Decided before points_ is overwritten, as it asks whether the slot was empty until now.
  const bool turns = withAnimation && delay == 0 && points_ == 0 && value > 0 && stage();
  points_ = value;
  // A turn still under way is ended first, or its next steps would undo the visibility set below.
  if (turning_ && !turning_->finished()) turning_->finish();
  empty_->visible(value == 0);
  token_->visible(value > 0);
  if (turns) turnOver();
  if (value > 0)
    token_->setPoints(value, delay, withAnimation);
  else
    token_->reset();
  checkForBlink();
}

// One number runs from -1, the full card, to 1, the full token. At -0.5 the card has half its
// width; at 0 the two change places, and neither gets narrower than EDGE.
void MapQuestionIcon::turnOver() {
  const auto turn = [this](double side) {
    empty_->visible(side < 0);
    token_->visible(side >= 0);
    empty_->scaleX(std::max(-side, EDGE));
    token_->scaleX(std::max(side, EDGE));
  };
  turn(-1);  // the token isn't seen before the first step
  turning_ = Stage::current()->clock()->tween(token_.get(), TURN);
  turning_->value(-1, 1, turn);
  // The turn leaves the hidden card at EDGE width; it needs its full width back for when the slot
  // is emptied again.
  turning_->onComplete = {this, [this] { empty_->scaleX(1); }};
}

void MapQuestionIcon::index(int v) {
  index_ = v;
  blink_->pauseTime(v >= 0 && v < int(std::size(FIRST_WAITS)) ? FIRST_WAITS[v] : OTHER_WAIT);
}

void MapQuestionIcon::shines(bool v) {
  constexpr double FADES = 0.3;
  Stage::current()->clock()->tween(light_.get(), FADES)->alpha(v ? 1 : 0);
}

void MapQuestionIcon::checkForBlink() {
  if (points_ == 0 && stage())
    blink_->startWithDelay(index_ + 3);
  else
    blink_->stop();
}

void MapQuestionIcon::addedToStageHandler() {
  BaseButton::addedToStageHandler();
  light_->alpha(1);
  checkForBlink();
}

void MapQuestionIcon::removedFromStageHandler() {
  BaseButton::removedFromStageHandler();
  blink_->stop();
}

}  // namespace quorbel
