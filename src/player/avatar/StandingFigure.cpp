/*
 * Shows a drawn avatar standing on a floor, with the origin between its feet, and animates it.
 * dress() has up to three pieces drawn and wear() turns them into textures, so that one arm can
 * wave apart from the body. Moves of the whole figure are tweens on the figure itself, and each
 * move removes the one before. Hops on the spot and waves are bound to the body and the arm
 * instead, so they can run during a move.
 */
#include "player/avatar/StandingFigure.h"

#include <algorithm>
#include <cmath>

#include "core/Game.h"
#include "core/SoundEnum.h"
#include "core/TextureSettings.h"
#include "stage/Stage.h"
#include "stage/Tween.h"

namespace quorbel {

namespace {

constexpr Rectangle FIGURE{16, -30, 224, 482};  // the part of the avatar's picture that shows the figure
// Subtracting these puts the feet at the origin: the picture starts at 16 - 128 = -112 and -30 -
// 452 = -482, so it spans 112 to each side and ends at y = 0.
constexpr double MIDDLE = 128, FEET = 452;      // where these are in that picture
constexpr Rectangle SHADOW{-90, -22, 180, 40};
constexpr std::uint32_t SHADE = 0x2A0654;
constexpr int WELCOME = 4;  // how often the figure waves when it comes

// Parts of the figure: long hair and what else is seen behind a raised arm.
const std::vector<std::string> BEHIND{"surf", "cape2", "accessoire2", "cheveuxb"};

bool isEmpty(const Bitmap& bitmap) {
  const auto* first = bitmap.pixels();
  return std::all_of(first, first + bitmap.width() * bitmap.height(), [](auto pixel) { return pixel == 0; });
}

double sideOf(StandingFigure::Arm arm) { return arm == StandingFigure::LEFT ? -1 : 1; }

// Returns three pieces: what hangs behind the waving arm, if anything, the arm, and the rest of the figure.
Pieces draw(AvatarPainter& painter, const std::string& avatar, StandingFigure::Arm arm) {
  // The order is that of the images in wear(): back, arm, body. A piece that isn't set tells
  // wear() to clear its image.
  Pieces pieces(3);
  // With no arm to wave, the body's piece holds the whole figure, both arms included.
  if (arm == StandingFigure::NONE) {
    pieces[2] = painter.standing(avatar, FIGURE);
    return pieces;
  }
  std::vector<std::string> others = BEHIND;
  // The arm's shade goes too, or the shadow of a hanging arm would stay on the body while the arm
  // is raised.
  others.insert(others.end(), {AvatarPainter::ARMS[arm], AvatarPainter::ARM_SHADES[arm]});
  Bitmap back = painter.standingInPieces(avatar, FIGURE, BEHIND, true);
  if (!isEmpty(back)) pieces[0] = std::move(back);
  pieces[1] = painter.arm(avatar, arm);
  pieces[2] = painter.standingInPieces(avatar, FIGURE, others, false);
  return pieces;
}

}  // namespace

void StandingFigure::build() {
  shadow_ = picture("soft_disc");
  shadow_->color(SHADE);
  shadow_->alpha(0.5);
  shadow_->box(SHADOW.width, SHADOW.height);
  shadow_->place(SHADOW.x, SHADOW.y);
  for (auto* part : {&back_, &body_}) {
    *part = make<Image>();
    (*part)->place(FIGURE.x - MIDDLE, FIGURE.y - FEET);
  }
  arm_ = make<Image>();
  arm_->pivotX(AvatarPainter::ARM_JOINT.x);
  arm_->pivotY(AvatarPainter::ARM_JOINT.y);
  // The arm is pinned at its joint, 57 to the left or right of the middle and 218 - 452 = -234
  // from the floor.
  arm_->place(sideOf(waving_) * AvatarPainter::SHOULDER.x, AvatarPainter::SHOULDER.y - FEET);
  addChildren(shadow_, back_, arm_, body_);
}

void StandingFigure::wear(const Pieces& pieces, double pixelsPerPoint) {
  const ImagePtr parts[] = {back_, arm_, body_};
  for (std::size_t i = 0; i < pieces.size(); ++i) {
    // A missing piece clears its image, so that long hair from an earlier avatar doesn't stay. An
    // empty list clears nothing, and the former clothes remain.
    parts[i]->texture(pieces[i].width() > 0 ? Texture::fromBitmap(pieces[i], pixelsPerPoint) : nullptr);
    if (parts[i]->texture()) parts[i]->sizeToTexture();
  }
}

void StandingFigure::dress(const std::string& avatar, double scale, Callback<bool> done) {
  const double pixelsPerPoint = scale * TextureSettings::scale();
  // Each call takes a new number. If a second dress() raises `dresses_` to 2 before the first
  // drawing arrives, number 1 no longer matches: its pieces are dropped and its `done` isn't
  // called.
  const auto arrive = [this, pixelsPerPoint, done, number = ++dresses_](const Pieces& pieces) {
    if (number != dresses_) return;
    wear(pieces, pixelsPerPoint);
    done(!pieces.empty());
  };
  // The avatar text and the arm are copied, so the drawing doesn't read the figure's state.
  const auto drawn = [avatar, arm = waving_](AvatarPainter& painter) { return draw(painter, avatar, arm); };
  drawAside(avatar, pixelsPerPoint, drawn, {this, arrive});
}

void StandingFigure::undress() {
  keepClothes();
  for (const auto& image : {back_, arm_, body_}) image->texture(nullptr);
}

void StandingFigure::enter(AnimationClock& clock, double size, double delay, double from) {
  constexpr double SPRINGS = 0.45, APPEARS = 0.15;
  clock.removeTweens(this);
  // Size and transparency are set at once, not by the tweens, so the figure is already unseen
  // during the delay.
  scale(from * size);
  alpha(0);
  clock.tween(this, SPRINGS, "easeOutBack")->delay(delay).scale(size);
  clock.tween(this, APPEARS)->delay(delay).alpha(1);
  if (waving_ != NONE) wave(clock, WELCOME);
}

void StandingFigure::waveEvery(double seconds) {
  const auto again = [this] {
    // These are checked at each turn, so a figure that is off the stage, asleep or undressed just
    // misses a wave.
    if (stage() && awake() && isDressed()) wave(*Stage::current()->clock(), 2);
  };
  Stage::current()->clock()->delayCall({this, again}, seconds, 0);
}

void StandingFigure::greetAt(DisplayObject& place) {
  const auto onTouch = [this, &place](const Touch& touch) {
    // Only a finger lifted inside `place` counts; one that slides off doesn't greet.
    if (touch.phase == TouchPhase::Ended && place.hitTest(touch.in(place))) greet();
  };
  place.addTouchListener({this, onTouch});
}

// Only the figure's body leaves the floor, so a figure on its way still gets to its place.
void StandingFigure::greet() {
  constexpr double SECONDS = 0.35, HIGH = 26;
  if (!isDressed()) return;
  const ClockPtr& clock = Stage::current()->clock();
  const auto hop = [this](double way) {
    // A greater pivot lifts all that the figure holds without touching its y, which a move may be
    // changing. Halfway the lift is 26, and the shadow goes down by the same 26 to stay on the
    // floor.
    pivotY(HIGH * std::sin(M_PI * way));
    shadow_->y(SHADOW.y + pivotY());
  };
  clock->removeTweens(body_.get());
  clock->tween(body_.get(), SECONDS)->value(0, 1, hop);
  Game::fxSound().playFx(SoundEnum::POPUP_OPEN);
  if (waving_ != NONE) wave(*clock, 2);
}

// The arm turns about the shoulder and stays up.
void StandingFigure::wave(AnimationClock& clock, int times) {
  constexpr double EACH = 0.6, RAISED = 2.5, SWINGS = 0.3;  // seconds, radians
  clock.removeTweens(arm_.get());
  clock.tween(arm_.get(), EACH * times)->value(0, 1, [this, times](double way) {
    // The swing fades by (1 - way) and the arm ends at 2.5 radians. With two swings, the first
    // peak is near way = 0.125, at about 2.5 + 0.3 * 0.875 = 2.76. The sign mirrors the turn for
    // the other arm.
    arm_->rotation(-sideOf(waving_) * (RAISED + SWINGS * (1 - way) * std::sin(2 * M_PI * times * way)));
  });
}

void StandingFigure::leave(AnimationClock& clock, double delay) {
  constexpr double UP = 0.15, DOWN = 0.25, HIGH = 36;
  clock.removeTweens(this);
  clock.tween(this, UP, "easeOut")->delay(delay).y(y() - HIGH * scale());
  // y() is read now, before the jump has begun, so the figure falls back to the height where it
  // stood while it shrinks away.
  clock.tween(this, DOWN, "easeIn")->delay(delay + UP).y(y()).scale(0).alpha(0);
}

// The figure leans to where it goes. Its shadow stays on the floor.
void StandingFigure::hopTo(AnimationClock& clock, double x, double delay) {
  constexpr double SECONDS = 0.65, HOPS = 2, HIGH = 70, LEAN = 0.12;
  const double from = this->x(), floor = y(), lean = x < from ? -LEAN : LEAN;
  const auto hop = [this, from, x, floor, lean](double way) {
    // Two hops give peaks of 70 at a quarter and three quarters of the way, and the figure touches
    // the floor at the half and at the end.
    const double high = HIGH * std::abs(std::sin(M_PI * HOPS * way));
    // The figure's place is in its parent's units, so the height is scaled; the shadow lies inside
    // the figure and takes it unscaled. At scale 0.5 both move by 35 on the screen.
    place(std::lerp(from, x, way), floor - high * scale());
    shadow_->y(SHADOW.y + high);
    // The full lean is reached after a quarter of the way.
    rotation(lean * std::min(1.0, 4 * way));
  };
  clock.removeTweens(this);
  clock.tween(this, SECONDS, "easeIn")->delay(delay).value(0, 1, hop);
}

void StandingFigure::duck(AnimationClock& clock, double deep, double delay) {
  constexpr double SECONDS = 0.35;
  clock.removeTweens(this);
  auto down = clock.tween(this, SECONDS, "easeInBack");
  down->delay(delay).y(y() + deep);
  // enter() changes only scale and alpha, so a figure that has ducked must be made visible again
  // before it can return.
  down->onComplete = {this, [this] { visible(false); }};
}

}  // namespace quorbel
