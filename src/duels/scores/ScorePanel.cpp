/*
 * Draws a score on a computer's screen and follows one player's changes. playerInfo() binds the
 * player; his CHANGE event then leads through onChange() to score(), and a rise seen on the stage
 * adds the leap and the stars. The counter keeps two numbers: the target, which score() returns,
 * and the one drawn, which may lag behind. A verdict is laid over all this, and undecided() takes
 * it off again.
 */
#include "duels/scores/ScorePanel.h"

#include <algorithm>
#include <cmath>

#include "core/Constants.h"
#include "core/FontsEnum.h"
#include "stage/Easing.h"
#include "stage/Stage.h"
#include "stage/Tween.h"
#include "ui/layout/Parts.h"
#include "ui/popups/Showcase.h"

namespace quorbel {

namespace {
constexpr double MIDDLE = 0.51, TITLE_TOP = 0.08, COUNTER_TOP = 0.12, LONE_COUNTER_TOP = 0.065;
constexpr std::uint32_t LIT = 0xFFFFFF, DARK = 0x5D5680, GOLDEN = 0xFFE36B;
constexpr Rectangle SCREEN{0, -6, 420, 278};
constexpr TextGlow OUTLINE{0x5A0C97, 1, 9, 16};  // of the winner's score, which stands on bright beams
}  // namespace

void ScorePanel::build() {
  computer_ = picture("computer");
  const double width = computer_->width(), height = computer_->height();
  title_ = make<TextField>(0, 0, "Votre score", FontsEnum::DINAlternate_Bold, 40, Constants::COLOR_WHITE);
  title_->autoSize(AutoSize::Both);
  title_->place(MIDDLE * width - title_->width() / 2, TITLE_TOP * height);
  counter_ = make<AnimatedCounterTextField>(0.7 * width, 160, "0", FontsEnum::DINAlternate_Bold, 114,
                                            Constants::COLOR_WHITE, true);
  counter_->vAlign(Align::Bottom);  // clear of the title
  counter_->x(MIDDLE * width - counter_->width() / 2);
  for (const DisplayPtr& part : std::initializer_list<DisplayPtr>{computer_, title_, counter_})
    addChild(part);
  showTitle(true);
}

void ScorePanel::playerInfo(const std::shared_ptr<PlayerInfo>& player) {
  // Leaving the old player first keeps the panel from listening to two at once.
  if (player_) reset();
  player_ = player;
  if (!player_) return;
  score(player_->score());
  player_->addEventListener(PlayerInfo::CHANGE, {this, &ScorePanel::onChange});
}

void ScorePanel::onChange() {
  const int before = score();
  score(player_->score());
  // score() is the target, not the number drawn, so the gain is right even while the counter still
  // runs: from 12 to 15 gives 3.
  if (score() <= before || !stage()) return;
  jump();
  showGain(score() - before);
}

// A star for each point stands on the computer for a moment: one sees what the hardest answers are worth.
void ScorePanel::showGain(int points) {
  constexpr double SIZE = 1.75, APART = 80, ABOVE = 14;
  constexpr double COMES = 0.3, EACH = 0.08, STAYS = 1.5;  // seconds
  const int count = std::min(points, Constants::TOKEN_POINTS);
  for (int i = 0; i < count; ++i) {
    const auto star = picture("rating_star");
    star->centrePivot();
    // The row is centred on the screen: three stars stand at -80, 0 and 80 from its middle, two at
    // -40 and 40.
    star->place(SCREEN.width / 2 + (i - (count - 1) / 2.0) * APART, SCREEN.y - ABOVE);
    star->scale(0);
    addChild(star);
    auto stay = Stage::current()->clock()->tween(star.get(), STAYS);
    stay->value(0, STAYS, [star = star.get()](double now) {
      // `left` falls below 1 in the last 0.3 seconds. The smaller ratio therefore grows the star,
      // holds it from 0.3 to 1.2 seconds, then shrinks it along the same curve.
      const double left = std::min((STAYS - now) / COMES, 1.0);
      star->scale(SIZE * easing("easeOutBack")(std::min(now / COMES, left)));
    });
    stay->delay(i * EACH);
    stay->onComplete = {star.get(), [star = star.get()] { star->removeFromParent(true); }};
  }
}

// The new number leaps for joy, in gold.
void ScorePanel::jump() {
  constexpr double SECONDS = 0.9, HIGH = 22;
  auto leap = Stage::current()->clock()->tween(counter_.get(), SECONDS);
  leap->value(0, 1, [counter = counter_.get()](double way) {
    // Two hops, the second lower: 16.5 high at a quarter of the way, 5.5 at three quarters. At the
    // end the pivot is back at 0.
    counter->pivotY(HIGH * (1 - way) * std::abs(std::sin(2 * M_PI * way)));
    counter->color(way < 1 ? GOLDEN : Constants::COLOR_WHITE);
  });
}

void ScorePanel::score(int v) {
  counter_->duration = AnimatedCounterTextField::timeFor(v);
  counter_->newCount(v);
  if (!animatable) counter_->currentCount(v);
}

void ScorePanel::showTitle(bool v) {
  title_->visible(v);
  counter_->y((v ? COUNTER_TOP : LONE_COUNTER_TOP) * computer_->height());
}

void ScorePanel::isSuper(bool v) { computer_->texture(textureNamed(v ? "computer_gold" : "computer")); }

void ScorePanel::verdict(bool won) {
  // Starting from the neutral look keeps a second verdict from stacking gold screens or mixing
  // with the loser's dark tint.
  undecided();
  if (!won) {
    computer_->color(DARK);
    counter_->alpha(0.7);
    return;
  }
  const auto lights = make<Showcase>(make<Sprite>(), SCREEN.height, "rect_purpur", SCREEN.width);
  lights->lit();
  lights->place(SCREEN.x, SCREEN.y);
  gold_ = lights;
  // A copy of the counter's text as it is now: a score that changes later does not reach it.
  const auto score = words(counter_->text(), styles::BUTTON.white().sized(150), 300, 190);
  score->place((SCREEN.width - 300) / 2, (SCREEN.height - 190) / 2 - 10);
  score->glow(OUTLINE);
  gold_->addChild(score);
  counter_->visible(false);
  addChild(gold_);
}

void ScorePanel::undecided() {
  if (gold_) gold_->removeFromParent(true);
  gold_ = nullptr;
  computer_->color(LIT);
  counter_->alpha(1);
  counter_->visible(true);
}

void ScorePanel::reset() {
  undecided();
  completeCounterAnimation();
  counter_->newCount(0);
  // The listener goes while player_ still points to the player. onChange() reads player_ without a
  // check, so no event may arrive once it is null.
  if (player_) player_->removeEventListener(PlayerInfo::CHANGE, {this, &ScorePanel::onChange});
  player_ = nullptr;
}

void ScorePanel::playCounterAnimation() { counter_->start(); }

void ScorePanel::completeCounterAnimation() {
  counter_->stop();
  counter_->currentCount(counter_->newCount());
}

}  // namespace quorbel
