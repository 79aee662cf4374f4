#include "levels/MapQuestionIcon.h"

#include "core/Constants.h"
#include "levels/Aura.h"

namespace quorbel {

namespace {

constexpr double AS_TOKEN = 212.0 / 292;  // the ring and what it holds, in the size of a token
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
  addChild(shadow);
  empty_ = {light, centred("avatar_background", AS_TOKEN), centred("card", 1.8 * AS_TOKEN),
            centred("border_question_icon", AS_TOKEN)};
  empty_[1]->color(Constants::CHAMPION_GROUND_COLOR);
  for (const auto& part : empty_) addChild(part);
  token_ = make<Token>();
  addChild(token_);
  blink_ = make<BlinkAnimation>("avatar_background", token_->getTokenBounds());
  blink_->init(this, SHINE);
  setPoints(0);
}

void MapQuestionIcon::setPoints(int value, double delay, bool withAnimation) {
  points_ = value;
  for (const auto& part : empty_) part->visible(value == 0);
  token_->visible(value > 0);
  if (value > 0)
    token_->setPoints(value, delay, withAnimation);
  else
    token_->reset();
  checkForBlink();
}

void MapQuestionIcon::index(int v) {
  index_ = v;
  blink_->pauseTime(v >= 0 && v < int(std::size(FIRST_WAITS)) ? FIRST_WAITS[v] : OTHER_WAIT);
}

void MapQuestionIcon::checkForBlink() {
  points_ == 0 && stage() ? blink_->startWithDelay(index_ + 3) : blink_->stop();
}

void MapQuestionIcon::addedToStageHandler() {
  BaseButton::addedToStageHandler();
  checkForBlink();
}

void MapQuestionIcon::removedFromStageHandler() {
  BaseButton::removedFromStageHandler();
  blink_->stop();
}

}  // namespace quorbel
