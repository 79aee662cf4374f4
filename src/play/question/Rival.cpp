#include "play/question/Rival.h"

#include <cmath>

#include "stage/Stage.h"
#include "stage/Tween.h"

namespace quorbel {

namespace {
constexpr double SCALE = 1.3;
constexpr Point FIGURE{222, -190}, SEAT{146, 330};  // in the chair; where he sits, in his picture
}  // namespace

void Rival::build() {
  touchable(false);
  chair_ = make<Chair>();
  figure_ = make<Image>();
  figure_->scale(SCALE);
  figure_->pivotX(SEAT.x);
  figure_->pivotY(SEAT.y);
  figure_->place(FIGURE.x + SEAT.x * SCALE, FIGURE.y + SEAT.y * SCALE);
  addChildren(chair_, figure_);
  addFrameListener({this, &Rival::live});
}

void Rival::expect(const std::string& avatarStr) {
  calm();
  eyelids_.of("");
  called_ = false;
  avatarStr_ = worn_ = avatarStr;
  own_ = nullptr;
  figure_->texture(nullptr);
  visible(false);
  if (!avatarStr.empty()) AvatarCreator::instance().drawSeatedAhead(avatarStr, {this, &Rival::keep});
}

// A face of the moment is drawn when it is wanted: surprise may take a blink, and few pictures are kept.
void Rival::wear(Mood mood) {
  if (!visible()) return;
  eyelids_.of("");
  worn_ = inMood(avatarStr_, mood);
  AvatarCreator::instance().drawSeatedAhead(worn_, {this, &Rival::keep});
}

void Rival::keep(const TexturePtr& texture, const std::string& avatarStr) {
  if (avatarStr != worn_) return;
  if (avatarStr == avatarStr_) own_ = texture;
  figure_->texture(texture);
  figure_->sizeToTexture();
  if (called_) come();
}

void Rival::come() {
  constexpr double SECONDS = 0.6;
  called_ = true;
  if (!own_ || visible()) return;
  visible(true);
  pivotY(-Chair::HEIGHT);
  auto rises = make<Tween>(this, SECONDS, "easeOutBack");
  rises->value([this] { return pivotY(); }, [this](double v) { pivotY(v); }, 0);
  Stage::current()->clock()->add(rises);
}

void Rival::calm() {
  if (worn_ == avatarStr_) return;
  AvatarCreator::instance().disposeChearAvatarTexture(worn_);
  worn_ = avatarStr_;
  figure_->texture(own_);
}

void Rival::live(double seconds) {
  if (!visible() || worn_ != avatarStr_ || !awake()) return;
  eyelids_.of(avatarStr_);
  const TexturePtr shut = eyelids_.after(seconds);
  figure_->texture(shut ? shut : own_);
}

void Rival::move(double seconds, const std::function<void(double way)>& step) {
  if (!stage()) return;
  stage()->clock()->removeTweens(figure_.get());
  auto way = make<Tween>(figure_.get(), seconds);
  way->value([] { return 0.0; }, step, 1);
  stage()->clock()->add(way);
}

void Rival::rock() {
  constexpr double SECONDS = 0.8, FAR = 0.05;
  move(SECONDS, [this](double way) { figure_->rotation(FAR * std::sin(2 * M_PI * way)); });
}

// He starts up from his seat, or shakes with laughter.
void Rival::react(bool isRight) {
  constexpr double SECONDS = 0.9, HIGH = 70, SHAKES = 6, SHAKING = 16;
  wear(isRight ? Mood::Surprised : Mood::Gloating);
  const double times = isRight ? 2 : SHAKES, high = isRight ? HIGH : SHAKING;
  move(SECONDS, [this, times, high](double way) {
    figure_->rotation(0);
    figure_->y(FIGURE.y + SEAT.y * SCALE - high * (1 - way) * std::abs(std::sin(M_PI * times * way)));
  });
}

}  // namespace quorbel
