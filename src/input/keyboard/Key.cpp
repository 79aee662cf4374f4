/*
 * Draws one key in layers and shows or hides them by their alpha: the plain face, a lit face over
 * it, and the character, with a raised copy that raise() makes at the first press and then keeps.
 * Each change of state in down() first cancels the fades of the last one, then either shows the
 * layers at once or lets them fade. The layers are placed relative to the key's own corner.
 */
#include "input/keyboard/Key.h"

#include <algorithm>
#include <cmath>

#include "core/Constants.h"
#include "core/Dimension.h"
#include "input/keyboard/KeyAssets.h"
#include "stage/Image.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {

constexpr double MARGIN = 0.1;  // of the key's shorter side, around its face
constexpr double LETTER = 36, WORD = 28, RAISED_LETTER = 52;
constexpr std::uint32_t DARK_INK = 0xA21484;
constexpr double FADE = 0.1;                                                // seconds
constexpr double RAISED_WIDTH = 1.4, RAISED_HEIGHT = 0.95, OVERLAP = 0.12;  // of the key

double unit() { return Dimension::realScale() / Dimension::stageScale(); }  // points of the design

std::shared_ptr<NineImage> face(const char* name, const Rectangle& place) {
  auto image = make<NineImage>(KeyAssets::face(name));
  image->corners(unit());
  image->width(place.width);
  image->height(place.height);
  image->place(place.x, place.y);
  return image;
}

void centre(DisplayObject& part, const Rectangle& on) {
  part.place(on.x + (on.width - part.width()) / 2, on.y + (on.height - part.height()) / 2);
}

void fade(DisplayObject& part, TweenPtr& tween) {
  tween = Stage::current()->clock()->tween(&part, FADE);
  tween->alpha(0);
}

}  // namespace

void Key::build() {
  name(key_.id);
  place(key_.place.x, key_.place.y);
  light_ = face(key_.isDark ? "key_dark_down" : "key_light_down", inner());
  light_->alpha(key_.isOn);
  const auto shown = key_.isDark ? content(WORD, DARK_INK) : content(LETTER, Constants::COLOR_WHITE);
  centre(*shown, inner());
  addChildren(face(key_.isDark ? "key_dark" : "key_light", inner()), light_, shown);
}

Rectangle Key::inner() const {
  const double width = key_.place.width, height = key_.place.height,
               margin = MARGIN * std::min(width, height);
  return {margin / 2, margin / 2, width - margin, height - margin};
}

DisplayPtr Key::content(double size, std::uint32_t color) const {
  if (const auto icon = KeyAssets::icon(key_.id)) {
    auto image = make<Image>(icon);
    image->scale(unit());
    return image;
  }
  auto text = make<TextField>(0, 0, key_.id, "Inter-Bold", std::round(size * unit()), color);
  text->autoSize(AutoSize::Both);
  return text;
}

void Key::down(bool v) {
  // KeyBoardUI::follow() calls this at each move of a finger; without the test, every one would
  // start the fades again.
  if (v == down_) return;
  down_ = v;
  if (fading_) fading_->cancel();
  if (lowering_) lowering_->cancel();
  if (v) {
    light_->alpha(1);
    if (!key_.isDark) raise();
  } else {
    // A key that is on keeps its light when the finger leaves.
    if (!key_.isOn) fade(*light_, fading_);
    if (raised_) fade(*raised_, lowering_);
  }
}

void Key::raise() {
  if (!raised_) {
    const Rectangle place = where_ == Raised::Above ? above() : inner();
    const auto letter = content(where_ == Raised::Above ? RAISED_LETTER : LETTER, Constants::COLOR_LILAC);
    centre(*letter, place);
    raised_ = make<Sprite>();
    raised_->addChildren(face("key_raised", place), letter);
    addChild(raised_);
  }
  raised_->alpha(1);
  // Later children are drawn on top. As the last one, the key keeps its neighbours from covering
  // the raised character. It needs a parent before it goes down.
  parent()->childIndex(sharedOf<DisplayObject>(this), parent()->numChildren() - 1);
}

void Key::lower() {
  if (raised_) raised_->alpha(0);
}

Rectangle Key::above() const {
  const double width = std::round(key_.place.width * RAISED_WIDTH),
               height = key_.place.height * RAISED_HEIGHT;
  // Held within the stage, then made relative to the key: a key 100 wide at x 0 gets a face 140
  // wide that starts at 0 instead of -20.
  const double left = std::clamp(key_.place.x + (key_.place.width - width) / 2, 0.0,
                                 std::max(Dimension::stageWidth() - width, 0.0));
  // For a key 100 high the face is 95 high and starts at -83, so its lowest 12 cover the key's
  // top.
  return {left - key_.place.x, std::round(key_.place.height * OVERLAP - height), width, height};
}

}  // namespace quorbel
