/*
 * Keeps the icons of a level on one page and moves them by tweens on a shared clock. makeIcons()
 * must run before icons are shown, moved or lit. Icons enter through put(), directly or by
 * queue(), which also turns on the light; they leave by removeIcons() at once or by hideAway() in
 * motion. The zoom moves the whole page about a pivot, while the champions, the super champion and
 * the round stage get counter-moves of their own within it.
 */
#include "levels/level/LevelRing.h"

#include "core/Dimension.h"
#include "core/Game.h"
#include "core/SoundEnum.h"
#include "ui/Pictures.h"
#include "ui/motion/Verdict.h"

namespace quorbel {

namespace {
constexpr double POP = 0.6, BETWEEN = 0.05, LEAVES = 0.4, SMALLEST = 0.01, SMALL = 0.1;
}  // namespace

LevelRing::LevelRing(ClockPtr clock)
    : layout(Dimension::stageWidth(), Dimension::stageHeight()), clock_(std::move(clock)) {}

void LevelRing::build() {
  background = make<BackgroundChampion>();
  background->place(layout.centre.x, layout.centre.y);
  addChild(background);
  appearing_ = make<AnimationPool>(sharedOf(this));
  // Waiting icons swell from here to the champions' size, whatever kind they are; queue() gives
  // them the same small scale.
  appearing_->startScale = SMALLEST;
  appearing_->endScale = layout.championScale;
  appearing_->time = POP;
  appearing_->delay = BETWEEN;
  appearing_->layoutToCenter = false;
}

void LevelRing::makeIcons() {
  // A second call keeps the icons there are, with their state.
  if (superChampion) return;
  lights_ = make<RingStage>(layout, clock_);
  lights_->alpha(0);
  lights_->scale(RingStage::HIDDEN);
  orbit_ = make<Sprite>();
  carpet_ = make<RingCarpet>(layout);
  scenery_ = make<RingScenery>();
  orbit_->addChildren(carpet_, scenery_, lights_);
  orbit_->place(layout.centre.x, layout.centre.y);
  addChild(orbit_);
  superChampion = make<MapAvatarIcon>(true);
  superChampion->place(layout.centre.x, layout.centre.y);
  superChampion->visible(false);
  addChild(superChampion);
  // The button, the champions and the slots are only made here. They join the page when put() adds
  // them.
  guard = make<MissionButton>();
  guard->name("Mission");
  for (int i = 0; i < int(champions.size()); ++i) {
    champions[std::size_t(i)] = make<MapAvatarIcon>();
    champions[std::size_t(i)]->index(i);
    slots[std::size_t(i)] = make<MapQuestionIcon>();
    slots[std::size_t(i)]->name("Question " + std::to_string(i + 1));
  }
}

void LevelRing::light(bool on, double seconds) {
  // Nothing happens if the light is already as wanted, so put() can call this for every icon and
  // just the first one starts the growth.
  if (on == std::exchange(lit_, on)) return;
  // Also drops the end of a shrinking still under way, which would otherwise hide the stage after
  // it was lit again.
  clock_->removeTweens(lights_.get());
  auto change = make<Tween>(lights_.get(), seconds, RingStage::easing(on));
  change->scale(on ? 1 : RingStage::HIDDEN);
  if (on) {
    lights_->dark();
    lights_->alpha(1);
    hollows(Hollow::Shows::CHAMPION);
  } else {
    lights_->lampsGoOut();
    // The stage stays opaque while it shrinks and is hidden when it has arrived.
    change->onComplete = {this, [this] { lights_->alpha(0); }};
  }
  clock_->play(change);
  carpet_->set(*clock_, on, seconds);
  scenery_->set(*clock_, on, seconds);
}

void LevelRing::won(int places, bool duelWaits) {
  lights_->won(places);
  lights_->pointLampsAt(places);
  lights_->runs(duelWaits);
}

void LevelRing::awaitGuard() {
  hollows(Hollow::Shows::AWAY);
  won(0, false);
  // Must follow won(), which has just turned the lamps to place 0.
  pointLampsAt(LevelLayout::GUARD);
}

void LevelRing::hollows(Hollow::Shows what, double seconds, int onHisWay) {
  for (const auto& icon : champions) {
    Hollow& hollow = lights_->hollow(icon->index());
    // Face and lock are copied from the icon at this moment, so the icons must be up to date
    // before the call.
    hollow.champion(icon->texture(), icon->isLocked());
    hollow.show(icon->index() == onHisWay ? Hollow::Shows::NOTHING : what, *clock_, seconds);
  }
}

bool LevelRing::isShown(const DisplayObject& icon) {
  return icon.parent() && icon.visible() && icon.alpha() > 0;
}

void LevelRing::arm(const std::string& name, const DisplayObject& ground) {
  appearing_->clear();
  appearing_->animName = name;
  // Just a pointer is kept: `ground` must live, and be on this page, until the last queue() has
  // looked up its index.
  ground_ = &ground;
}

void LevelRing::put(const std::shared_ptr<BaseButton>& icon, Point place, double scale) {
  clock_->removeTweens(icon.get());
  icon->alpha(1);
  icon->scale(scale);
  icon->visible(true);
  icon->touchable(true);
  icon->place(place.x, place.y);
  addChild(icon);
  light(true);
}

void LevelRing::queue(const std::shared_ptr<BaseButton>& icon, Point place) {
  // put() gives the icon its place and makes it touchable; the next lines then set its depth and
  // hide it again.
  put(icon, place, SMALLEST);
  addChildAt(icon, childIndex(ground_) + 1);
  icon->visible(false);  // until its turn comes
  appearing_->unshift(icon);
}

bool LevelRing::popIn(double delay) {
  if (!appearing_->waiting()) return false;
  appearing_->start(delay);
  return true;
}

void LevelRing::remove(const DisplayPtr& icon) {
  icon->visible(false);
  icon->removeFromParent();
}

void LevelRing::removeIcons() {
  // Done before anything else, so that no icon left waiting pops in afterwards. The background
  // stays.
  appearing_->clear();
  if (!superChampion) return;
  superChampion->visible(false);
  light(false, 0);
  remove(guard);
  for (const auto& icon : champions) remove(icon);
  for (const auto& icon : slots) remove(icon);
}

void LevelRing::hideAway(const std::vector<std::shared_ptr<BaseButton>>& icons) {
  bool heard = false;
  for (const auto& icon : icons) {
    if (!isShown(*icon)) continue;
    // However many icons leave, the sound is played once, and not at all if none was seen.
    if (!std::exchange(heard, true)) Game::fxSound().playFx(SoundEnum::POPUP_OPEN);
    // An icon on its way out no longer takes touches. It keeps this, its small scale and its zero
    // alpha after removal; put() resets all of them.
    icon->touchable(false);
    clock_->removeTweens(icon.get());
    auto leaving = clock_->tween(icon.get(), LEAVES, "easeInBack");
    leaving->scale(SMALL).alpha(0);
    leaving->onComplete = {icon.get(), [icon = icon.get()] { remove(sharedOf(icon)); }};
  }
}

void LevelRing::strike(const std::shared_ptr<BaseButton>& icon) {
  constexpr double LARGE = 1.2, RISES = 0.24, HANGS = 0.04, FALLS = 0.14, STARS = 1.4;
  addChild(icon);
  clock_->removeTweens(icon.get());
  clock_->tween(icon.get(), RISES, "easeOut")->scale(LARGE * layout.championScale);
  auto fall = clock_->tween(icon.get(), FALLS, "easeIn");
  // The fall begins at 0.24 + 0.04 = 0.28 seconds and ends at 0.42, when the stars fly.
  fall->delay(RISES + HANGS).scale(layout.championScale);
  fall->onComplete = {icon.get(), [icon = icon.get()] { celebrate(*icon, STARS); }};
}

std::shared_ptr<Tween> LevelRing::move(DisplayObject& object, Point to, double scale, double seconds) {
  auto tween = make<Tween>(&object, seconds);
  tween->moveTo(to.x, to.y).scale(scale);
  clock_->play(tween);
  return tween;
}

// The super champion leaves the light to the one of his champions who was chosen. He is only seen near his
// place: on the way he would pass over others.
void LevelRing::showSuperChampion(bool shown, double seconds) {
  constexpr double NEAR = 0.5;  // of the way
  auto change = make<Tween>(superChampion.get(), seconds * NEAR, shown ? "easeOut" : "easeIn");
  // With 0.6 seconds he vanishes in the first 0.3, or waits 0.3 and appears in the last 0.3.
  change->delay(shown ? seconds * (1 - NEAR) : 0);
  change->scale(shown ? layout.superChampionScale : SMALL).alpha(shown ? 1 : 0);
  clock_->play(change);
}

// The page grows about the place that the champion moves to, and takes that place to the middle. The others
// leave the screen: their own places would still be on it, among the slots.
void LevelRing::zoomIn(int champion, double seconds, Callback<> done) {
  constexpr double AWAY = 2;  // times as far from the one chosen
  const Point target = layout.selected(champion);
  // Pivot and position are set to the same point, so at scale 1 nothing jumps. From then on the
  // page grows about that point.
  pivotX(target.x);
  pivotY(target.y);
  place(target.x, target.y);
  champions[std::size_t(champion)]->chosen(true);
  hollows(Hollow::Shows::QUESTION);  // nobody sees it below the champions
  for (const auto& icon : champions) {
    const Point from = layout.champion(icon->index());
    // Doubles the distance from the target: an icon at 100 with the target at 40 goes to 40 + 2 *
    // 60 = 160.
    const Point away{target.x + AWAY * (from.x - target.x), target.y + AWAY * (from.y - target.y)};
    const bool isChosen = icon->index() == champion;
    move(*icon, isChosen ? target : away, isChosen ? layout.selectedScale : layout.championScale, seconds);
  }
  // The inverse scale cancels the page's zoom, so the round stage looks as large as before and
  // ends up around the chosen champion.
  move(*orbit_, target, 1 / LevelLayout::ZOOM, seconds);
  showSuperChampion(false, seconds);
  move(*this, layout.centre, LevelLayout::ZOOM, seconds)->onComplete = std::move(done);
}

void LevelRing::zoomOut(int champion, double seconds, Callback<> done) {
  for (const auto& icon : champions) icon->chosen(false);
  if (champion >= 0)
    move(*champions[std::size_t(champion)], layout.champion(champion), layout.championScale, seconds);
  move(*orbit_, layout.centre, 1, seconds);
  showSuperChampion(true, seconds);
  // The order matters: the page is first back to normal, the places then show the champions, and
  // `done` can start something new on a page at rest.
  const auto arrived = [this, done] {
    unzoom();
    hollows(Hollow::Shows::CHAMPION);
    done();
  };
  // Position equal to pivot at scale 1 looks the same as both at zero, so unzoom() can swap them
  // unseen.
  move(*this, {pivotX(), pivotY()}, 1, seconds)->onComplete = {this, arrived};
}

void LevelRing::unzoom() {
  // Before makeIcons() there is nothing inside the page to put back, only the page itself.
  if (orbit_) {
    move(*orbit_, layout.centre, 1, 0);
    showSuperChampion(true, 0);
    for (const auto& icon : champions) icon->chosen(false);
  }
  pivotX(0);
  pivotY(0);
  place(0, 0);
  scale(1);
}

}  // namespace quorbel
