/*
 * Shows a champion on his chair in the corridor, locked or in the light, and carries him to the
 * middle of the opened level and back. setEnabled(), won() and stand() set a state at once;
 * unlock(), award(), leave() and comeBack() reach theirs by tweens. The chair and the champion
 * move separately within one body, which beckon() and hold() scale as a whole. During a move the
 * champion turns from a full figure into a framed medallion, and the chair is cut by the same
 * circle.
 */
#include "levels/level/LevelSeat.h"

#include <cmath>

#include "core/Constants.h"
#include "core/Dimension.h"
#include "levels/MapGeometry.h"
#include "levels/level/SeatedFigures.h"
#include "ui/motion/Verdict.h"

namespace quorbel {

namespace {
// Tops and scales are those of the corridor's pictures.
constexpr double CHAIR_TOP = 330, FIGURE_TOP = 140, FIGURE_SCALE = 1.3, FIGURE_PLACE = 0.56, LOCK_TOP = 400,
                 HALO_TOP = 90, HALO_SCALE = 2.2;
constexpr double FIGURE_WIDTH = 256, LOCK_HEIGHT = 150;
constexpr Point ROSETTE{46, 540};  // on his chest: from the middle, and from the top
constexpr double ROSETTE_SCALE = 0.52;
constexpr double DARK = 0.9, LIGHT_COMES = 0.5;
constexpr double FLOOR = 700, HELD = 0.94, SINKS = 0.08, SPRINGS = 0.4;
constexpr std::uint32_t VEIL = 0x3B3168, HALO = 0xD9A6FF;

// On the chair or in the middle of the opened level.
Point faceAt(bool away) {
  return away ? Point{Dimension::stageWidth() / 2.0, Dimension::stageHeight() / 2.0} : LevelSeat::face();
}
}  // namespace

Point LevelSeat::face() {
  const double scale = FIGURE_SCALE * mapBackgroundScale();
  // The figure's left edge stands at 0.56 of the free width. On a stage 640 wide with a background
  // scale of 1 it is 256 * 1.3 = 332.8 wide, so the edge is at 307.2 * 0.56, about 172; the face
  // is measured from there.
  return {(Dimension::stageWidth() - FIGURE_WIDTH * scale) * FIGURE_PLACE + SeatedChampion::FACE.x * scale,
          mapTop() + FIGURE_TOP * mapBackgroundScale() + SeatedChampion::FACE.y * scale};
}

void LevelSeat::build() {
  const double unit = mapBackgroundScale(), width = Dimension::stageWidth();
  const auto placed = [&](const DisplayPtr& part, double top) {
    // Centres by the present width, so a part must have its scale before it is passed in.
    part->place((width - part->width()) / 2, mapTop() + top * unit);
    return part;
  };
  body_ = make<Sprite>();
  // The pivot is in the middle of the floor, so the body swells and ducks from the ground up.
  // Position equals pivot, which leaves the parts inside in the seat's own coordinates.
  body_->pivotX(width / 2);
  body_->pivotY(mapTop() + FLOOR * unit);
  body_->place(body_->pivotX(), body_->pivotY());
  addChild(body_);
  veil_ = make<Quad>(width, Dimension::stageHeight(), VEIL);
  veil_->touchable(false);
  halo_ = picture("limelight", HALO_SCALE * unit);
  halo_->color(HALO);
  chair_ = make<Sprite>();
  armchair_ = make<RoundImage>(textureNamed("chear"));
  armchair_->scale(unit);
  // The veil darkens the chair but not the halo above it. The champion lies outside this sprite,
  // so his own light() has to darken him.
  chair_->addChildren(placed(armchair_, CHAIR_TOP), veil_, placed(halo_, HALO_TOP));
  champion_ = make<SeatedChampion>();
  rosette_ = picture("level_seal");
  rosette_->centrePivot();
  rosette_->place(width / 2 + ROSETTE.x * unit, mapTop() + ROSETTE.y * unit);
  rosette_->touchable(false);
  lock_ = make<Padlock>();
  lock_->scale(unit);
  lock_->place(width / 2, mapTop() + (LOCK_TOP + LOCK_HEIGHT / 2) * unit);
  body_->addChildren(chair_, champion_, rosette_, lock_);
  eyelids_ = make<Eyelids>(true);
  addFrameListener({this, &LevelSeat::live});
  // These three touch nearly all the parts, so they come after the last one is made.
  won(false);
  stand(false);
  setEnabled(false);
}

// Who sits in the light, in the middle of the corridor, blinks while somebody looks.
void LevelSeat::live(double seconds) {
  const double middle = Dimension::stageWidth() / 2.0;
  // He must be unveiled, unframed and fully opaque, with the seat less than one unit from the
  // middle of the stage. During unlock() he doesn't blink until the veil has gone.
  const bool isSeen = veil_->alpha() == 0 && champion_->framed() == 0 && champion_->alpha() == 1 &&
                      std::abs(toGlobal({middle, 0}).x - middle) < 1 && awake();
  if (eyelids_->live(isSeen ? avatarStr_ : "", seconds)) champion_->texture(eyelids_->over(texture_));
}

void LevelSeat::show(const std::string& avatarStr, bool canLoadAvatars) {
  if (avatarStr != avatarStr_ && beckoning_) beckoning_->cancel();  // it was for somebody else
  avatarStr_ = avatarStr;
  updateTexture(SeatedFigures::inst().get(avatarStr, {this, &LevelSeat::updateTexture}, canLoadAvatars),
                avatarStr);
}

void LevelSeat::updateTexture(const TexturePtr& texture, const std::string& avatarStr) {
  // A picture that arrives late, for an avatar shown before, is dropped.
  if (avatarStr != avatarStr_) return;
  // The picture with open eyes is kept, since live() lays the eyelids over it again and again.
  texture_ = texture;
  champion_->texture(texture);
}

void LevelSeat::setEnabled(bool enabled) {
  lock_->shut(!enabled);
  champion_->light(enabled ? 1 : 0);
  veil_->alpha(enabled ? 0 : DARK);
  halo_->alpha(enabled ? 0 : 1);
}

void LevelSeat::beckon(AnimationClock& clock) {
  constexpr double EVERY = 2.2;
  constexpr int TIMES = 4;
  // One hop ducks for 0.12 seconds, jumps for 0.14 and settles for 0.4. That is 0.66 in all, well
  // within the 2.2 between hops.
  const auto hop = [this, &clock] {
    constexpr double DUCKS = 0.12, JUMPS = 0.14, LANDS = 0.4, HIGH = 1.1, STARS = 0.8;
    clock.tween(body_.get(), DUCKS, "easeOut")->scale(HELD);
    auto jumps = clock.tween(body_.get(), JUMPS, "easeOut");
    jumps->delay(DUCKS).scale(HIGH);
    jumps->onStart = {this, [this] { celebrate(*champion_, STARS); }};
    clock.tween(body_.get(), LANDS, "easeOutBack")->delay(DUCKS + JUMPS).scale(1);
  };
  // Without this a second call would leave two rows of hops running on the same body.
  if (beckoning_) beckoning_->cancel();
  beckoning_ = clock.delayCall({this, hop}, EVERY, TIMES);
}

void LevelSeat::hold(AnimationClock& clock, bool held) {
  if (beckoning_) beckoning_->cancel();
  // Ends a hop in mid-air; the body then moves to its new scale from wherever it is.
  clock.removeTweens(body_.get());
  clock.tween(body_.get(), held ? SINKS : SPRINGS, held ? "easeOut" : "easeOutBack")->scale(held ? HELD : 1);
}

// Reaches by motion what setEnabled(true) sets at once: halo and veil at 0, the champion in full
// light.
void LevelSeat::unlock(AnimationClock& clock) {
  lock_->open(clock);
  clock.tween(halo_.get(), LIGHT_COMES)->alpha(0);
  clock.tween(champion_.get(), LIGHT_COMES)->value(0, 1, [this](double strength) {
    champion_->light(strength);
  });
  const auto veil = clock.tween(veil_.get(), LIGHT_COMES);
  veil->alpha(0);
  lightComes_ = veil;
}

void LevelSeat::won(bool v) {
  rosette_->visible(v);
  rosette_->scale(ROSETTE_SCALE * mapBackgroundScale());
}

void LevelSeat::award(AnimationClock& clock) {
  constexpr double FROM = 3, FALLS = 0.25, STARS = 1.6;
  won(true);
  // won() has just set the resting scale afresh, so this is right even if an earlier fall was
  // broken off. The rosette starts at three times that size.
  const double rest = rosette_->scale();
  rosette_->scale(FROM * rest);
  rosette_->alpha(0);
  auto falls = clock.tween(rosette_.get(), FALLS, "easeIn");
  falls->scale(rest).alpha(1);
  falls->onComplete = {this, [this] { celebrate(*rosette_, STARS); }};
}

void LevelSeat::stand(bool away) {
  const Point face = faceAt(away);
  // A shift by the whole height of the stage takes the chair out below it.
  chair_->y(away ? Dimension::stageHeight() : 0);
  champion_->place(face.x, face.y);
  champion_->scale(championScale(away));
  champion_->alpha(away ? 0 : 1);
  champion_->framed(away ? 1 : 0);
  // Comes after the champion has his place, scale and frame, because the circle is measured from
  // them.
  frameChair();
  rosette_->alpha(away ? 0 : 1);
}

double LevelSeat::championScale(bool away) const {
  return away ? medallion_ * SeatedChampion::AS_MEDALLION : FIGURE_SCALE * mapBackgroundScale();
}

TweenPtr LevelSeat::go(AnimationClock& clock, bool away, double seconds) {
  const Point face = faceAt(away);
  auto way = clock.tween(champion_.get(), seconds, "easeInOut");
  way->moveTo(face.x, face.y).scale(championScale(away));
  // Starts from the present framing rather than from 0 or 1, so a move can begin while he is half
  // framed.
  way->value([this] { return champion_->framed(); }, [this](double way) { champion_->framed(way); },
             away ? 1 : 0);
  return way;
}

// The champion's ring closes around his chair too.
void LevelSeat::frameChair() {
  // Centre and radius are converted into the armchair's own units. With a reach of 100, a champion
  // scaled by 1.3 and an armchair by 0.5, the radius is 100 * 1.3 / 0.5 = 260. The body's scale
  // applies to both and drops out.
  armchair_->circle(armchair_->toLocal(champion_->toGlobal({})),
                    champion_->reach() * champion_->scale() / armchair_->scale());
}

TweenPtr LevelSeat::moveChair(AnimationClock& clock, double to, double seconds, const char* easing) {
  auto way = clock.tween(chair_.get(), seconds, easing);
  way->y(to);
  // Chair and champion move at different speeds, so the circle has to be found anew at each step.
  way->onUpdate = {this, &LevelSeat::frameChair};
  return way;
}

void LevelSeat::leave(AnimationClock& clock, double delay, double seconds) {
  go(clock, true, seconds)->delay(delay);
  moveChair(clock, Dimension::stageHeight(), seconds, "easeIn")->delay(delay);
  // The rosette fades during the delay and is gone when the chair and the champion start to move.
  clock.tween(rosette_.get(), delay)->alpha(0);
}

void LevelSeat::showChampion(AnimationClock& clock, bool shown, double delay) {
  clock.delayCall({this, [this, shown] { champion_->alpha(shown ? 1 : 0); }}, delay);
}

TweenPtr LevelSeat::comeBack(AnimationClock& clock, double delay, double seconds) {
  // stand(true) leaves him transparent, so he must be made visible before he sets out.
  champion_->alpha(1);
  go(clock, false, seconds);
  const auto rises = moveChair(clock, 0, seconds, "easeOut");
  // The chair starts later than the champion and lasts as long, so its final step frames it around
  // a champion at rest. The caller gets this tween, the later of the two to end.
  rises->delay(delay);
  // The rosette fades in once he sits, and is complete as the chair arrives: both end after
  // `seconds` + `delay`.
  clock.tween(rosette_.get(), delay)->delay(seconds).alpha(1);
  return rises;
}

}  // namespace quorbel
