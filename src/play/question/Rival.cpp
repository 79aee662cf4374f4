#include "play/question/Rival.h"

#include <cmath>

#include "player/PlayerInfo.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {
constexpr double SCALE = Chair::FIGURE_SCALE, GLIDES = 0.5;  // the latter: seconds
constexpr Point FIGURE = Chair::FIGURE, SEAT{146, 330};      // the latter: where he sits, in his picture

// Of his own chair, on the bare floor.
ImagePtr shadow() {
  constexpr double WIDE = 700, HIGH = 110, FEET = Chair::HEIGHT - 20, DARK = 0.6;
  auto made = picture("soft_disc");
  made->box(WIDE, HIGH);
  made->place((Chair::WIDTH - WIDE) / 2, FEET - HIGH / 2);
  made->color(0x1C0440);
  made->alpha(DARK);
  return made;
}

}  // namespace

void Rival::build() {
  touchable(false);
  visible(false);
  chair_ = make<Sprite>();
  chair_->addChildren(shadow(), make<Chair>());
  figure_ = make<Image>();
  figure_->scale(SCALE);
  figure_->pivotX(SEAT.x);
  figure_->pivotY(SEAT.y);
  figure_->place(FIGURE.x + SEAT.x * SCALE, FIGURE.y + SEAT.y * SCALE);
  addChildren(chair_, figure_);
  eyelids_ = make<Eyelids>(true);
  addFrameListener({this, &Rival::live});
}

void Rival::sit(const Seat& seat) {
  if (glide_) glide_->cancel();
  if (!visible()) {
    scale(seat.scale);
    return place(seat.x, seat.y);
  }
  glide_ = Stage::current()->clock()->tween(this, GLIDES, "easeOutBack");
  glide_->moveTo(seat.x, seat.y).scale(seat.scale);
}

void Rival::bringChair(bool v) {
  if (!visible()) return chair_->alpha(v);
  Stage::current()->clock()->tween(chair_.get(), GLIDES)->alpha(v);
}

void Rival::expect(const std::string& avatarStr, bool isThePlayer) {
  calm();
  isThePlayer_ = isThePlayer;
  eyelids_->of("");
  called_ = false;
  avatarStr_ = worn_ = avatarStr;
  own_ = nullptr;
  figure_->texture(nullptr);
  visible(false);
  if (avatarStr == BasePlayerInfo::EMPTY) return keep(textureNamed("blank_chair"), avatarStr);
  if (!avatarStr.empty()) AvatarCreator::instance().drawSeatedAhead(avatarStr, {this, &Rival::keep});
}

// A face of the moment is drawn when it is wanted: surprise may take a blink, and few pictures are kept.
void Rival::wear(Mood mood) {
  if (!visible()) return;
  eyelids_->of("");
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

void Rival::arrive() {
  if (!own_) return;
  visible(true);
  pivotY(0);
}

void Rival::come() {
  constexpr double SECONDS = 0.6;
  called_ = true;
  if (!own_ || visible()) return;
  visible(true);
  pivotY(-Chair::HEIGHT);
  auto rises = Stage::current()->clock()->tween(this, SECONDS, "easeOutBack");
  rises->value([this] { return pivotY(); }, [this](double v) { pivotY(v); }, 0);
}

void Rival::calm() {
  if (worn_ == avatarStr_) return;
  AvatarCreator::instance().disposeChearAvatarTexture(worn_);
  worn_ = avatarStr_;
  figure_->texture(own_);
}

void Rival::live(double seconds) {
  if (!visible() || worn_ != avatarStr_ || !awake()) return;
  if (eyelids_->live(avatarStr_, seconds)) figure_->texture(eyelids_->over(own_));
}

// Up from his seat and to both sides, ever less; one bout after the other.
void Rival::swing(std::initializer_list<Bout> bouts) {
  constexpr double SECONDS = 0.9;
  if (!stage()) return;
  auto& clock = *stage()->clock();
  clock.removeTweens(figure_.get());
  double delay = 0;
  for (const Bout& bout : bouts) {
    clock.tween(figure_.get(), SECONDS)->delay(delay).value(0, 1, [this, bout](double way) {
      const double now = (1 - way) * std::sin(M_PI * bout.times * way);
      figure_->y(FIGURE.y + SEAT.y * SCALE - bout.high * std::abs(now));
      figure_->rotation(bout.lean * now);
    });
    delay += SECONDS;
  }
}

void Rival::rock() { swing({{2, 0, 0.07}}); }

// He starts up from his seat and shakes his head, or laughs, until the next question can come. The player
// leaps for joy, or hangs his head.
void Rival::react(bool isRight) {
  if (isThePlayer_) {
    wear(isRight ? Mood::Triumphant : Mood::Crushed);
    return isRight ? swing({{3, 60, 0}, {3, 40, 0.03}, {2, 20, 0.03}}) : swing({{4, 0, 0.06}, {3, 0, 0.04}});
  }
  wear(isRight ? Mood::Beaten : Mood::Gloating);
  isRight ? swing({{2, 70, 0}, {4, 0, 0.06}, {3, 0, 0.04}})
          : swing({{6, 16, 0.02}, {6, 12, 0.02}, {6, 8, 0.02}});
}

}  // namespace quorbel
