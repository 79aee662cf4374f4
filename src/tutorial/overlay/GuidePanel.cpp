#include "tutorial/overlay/GuidePanel.h"

#include <algorithm>
#include <cmath>

#include "core/Constants.h"
#include "stage/ParticleBurst.h"
#include "stage/Stage.h"
#include "ui/motion/Verdict.h"

namespace quorbel {

namespace {

constexpr double MOVE = 0.8, POP = 0.35;
// In design points.
constexpr double GUIDE_LEFT = -8, BUBBLE_LEFT = 146, BUBBLE_TOP = 10, MARGIN = 6, MOUTH = 116;
constexpr double GUIDE_SCALE = 1.12;
constexpr std::uint32_t DARK = 0x1A0340;
constexpr double DARK_REACHES = 1.7, DEEPEST = 0.95;  // in heights of the panel; its alpha at the top

// Wide stages have a wide bubble.
double largerLetters() {
  constexpr double MOST = 1.25;
  return std::clamp(Dimension::stageWidth() / (Dimension::IPHONE5_WIDTH * Dimension::relativeScale()), 1.0,
                    MOST);
}

}  // namespace

void GuidePanel::build() {
  const double scale = Dimension::relativeScale(), height = top();
  const double stageWidth = Dimension::stageWidth();
  band_ = make<Quad>(stageWidth, height);
  guide_ = make<Guide>();
  guide_->scale(GUIDE_SCALE * scale);
  guide_->place(GUIDE_LEFT * scale, height);
  auto window = make<Sprite>();  // nothing of her is seen below the ledge
  window->clipRect(Rectangle{0, -height, stageWidth, 2 * height});
  window->addChild(guide_);
  ledge_ = picture("guide_ledge", scale);
  ledge_->y(height);
  bubble_ = make<SpeechBubble>();
  bubble_->bgWidth(stageWidth - (BUBBLE_LEFT + MARGIN) * scale);
  bubble_->pivotY(MOUTH * scale);  // it grows out of her mouth
  bubble_->place(BUBBLE_LEFT * scale, (BUBBLE_TOP + MOUTH) * scale);
  words_ = make<SpeechBubbleContent>();
  tokens_ = make<FTUE_K1_02Content>();
  addChildren(band_, window, ledge_, bubble_);
  band_->alpha(0);
  bubble_->visible(false);
}

Rectangle GuidePanel::placeOf(double bottom) {
  return {0, bottom - top(), double(Dimension::stageWidth()), top()};
}

// Except at the top her hat rises above the panel, and a light or a hand needs some air around its target.
bool GuidePanel::hides(const Rectangle& target, double bottom) {
  constexpr double AIR = 16;
  const double scale = Dimension::relativeScale();
  const Rectangle panel = placeOf(bottom);
  const double hat = bottom == top() ? 0 : (GUIDE_SCALE * Guide::HEIGHT - HEIGHT + AIR) * scale;
  const Rectangle head{0, panel.y - hat, BUBBLE_LEFT * scale, hat};
  return !target.intersected(panel).empty() || !target.intersected(head).empty();
}

void GuidePanel::stand(double bottom) {
  const bool above = bottom == top();
  y(placeOf(bottom).y);
  ledge_->visible(above);
  ledge_->alpha(0);
  // Above the floor, what she covers goes into the dark instead of being cut off.
  const bool onFloor = bottom == Dimension::stageHeight();
  const std::uint32_t color = onFloor ? 0xFFFFFF : DARK;
  band_->height(top() * (above ? DARK_REACHES : 1));
  for (const auto corner : {Quad::TopLeft, Quad::TopRight}) band_->corner(corner, color, above ? DEEPEST : 0);
  for (const auto corner : {Quad::BottomLeft, Quad::BottomRight})
    band_->corner(corner, color, above ? 0 : onFloor ? 1 : DEEPEST);
}

TweenPtr GuidePanel::move(const DisplayPtr& part, double seconds, const char* easing) {
  auto& clock = *Stage::current()->clock();
  clock.removeTweens(part.get());
  return clock.tween(part.get(), seconds, easing);
}

void GuidePanel::fade(double to) {
  for (const DisplayPtr& part : {DisplayPtr(band_), DisplayPtr(ledge_)}) move(part, MOVE)->alpha(to);
}

void GuidePanel::announce() {
  constexpr double MIDDLE = 92, WIDTH = 170;  // of her place
  const double scale = Dimension::relativeScale();
  Emitter stars;
  stars.perSecond = 30;
  stars.life[0] = 0.8, stars.life[1] = 0.2;
  stars.width = WIDTH * scale;
  stars.angle[0] = -M_PI / 2, stars.angle[1] = 0.25;
  stars.speed[0] = 380 * scale, stars.speed[1] = 120 * scale;
  stars.gravity = 300 * scale;
  stars.startSize[0] = 44 * scale, stars.startSize[1] = 16 * scale;
  stars.endSize[0] = stars.endSize[1] = 0;
  stars.endAlpha = 1;
  throwStars(stars, *this, childIndex(band_.get()) + 1, {MIDDLE * scale, top()}, MOVE);
}

void GuidePanel::rise(Callback<> done) {
  guide_->call();
  fade(1);
  auto comes = move(guide_, MOVE, Constants::TRANSITION_LIGHT_EASY_OUT_BACK);
  // Her hat may rise above the panel, but not out of the stage.
  const double floor = top() - GUIDE_SCALE * Guide::HEIGHT * Dimension::relativeScale();
  comes->delay(MOVE).y(ledge_->visible() ? 0 : floor);
  comes->onComplete = std::move(done);
}

void GuidePanel::sink(Callback<> done) {
  bubble_->visible(false);
  fade(0);
  auto goes = move(guide_, MOVE, "easeOutBack");
  goes->y(top());
  goes->onComplete = std::move(done);
}

void GuidePanel::say(const std::string& id, const std::string& text) {
  const auto& message = GuideMessage::of(id);
  const auto content = id == "FTUE-K1-02" ? std::shared_ptr<SpeechBubbleContent>(tokens_) : words_;
  content->fontSize(int(message.size * Dimension::relativeScale() * largerLetters()));
  content->text(text);
  bubble_->content(content);
  bubble_->visible(true);
  bubble_->scale(0.6);
  // It has little room to grow too large before it touches the stage's edge.
  move(bubble_, POP, Constants::TRANSITION_GENTLE_EASY_OUT_BACK)->scale(1);
  guide_->speak(message.mood);
}

void GuidePanel::press(bool down) {
  constexpr double GIVE = 0.05, SMALLER = 0.92;
  move(bubble_, down ? GIVE : POP, down ? "linear" : "easeOutBack")->scale(down ? SMALLER : 1);
}

}  // namespace quorbel
