/*
 * Shows a theme as an emblem over its name, with a face in the corner once it is taken. The face's
 * visibility is the record of that: isBusy() reads it, setPlayer() sets it, and free() clears it
 * through setPlayer(nullptr). theme(), layout() and shrinkTo() end in centre(), which keeps emblem
 * and name together.
 */
#include "duels/themes/ThemeButton.h"

#include "duels/themes/themeEmblem.h"
#include "ui/motion/AppearAnimation.h"
#include "ui/motion/Verdict.h"

namespace quorbel {

namespace {
constexpr double ICON = 0.26, POP = 0.6;
constexpr Point CORNER{38, 14};                             // within the screen, also while the button hops
constexpr double EMBLEM = 70, BELOW_EMBLEM = 80, GAP = -4;  // it has a margin of its own
constexpr double SIDE = 20;                                 // of the box, below its face
constexpr int LARGEST = 44, SMALLEST = 34, LINES = 2;
}  // namespace

void ThemeButton::build() {
  emblem_ = make<Image>();
  above_ = BELOW_EMBLEM;
  AnswerButton::build();
  addChild(emblem_);
  _avatarIcon = make<UserAvatarIcon>(false);
  _avatarIcon->scale(ICON);
  _avatarIcon->place(CORNER.x, CORNER.y);
  _avatarIcon->visible(false);
  addChild(_avatarIcon);
}

void ThemeButton::layout() {
  AnswerButton::layout();
  emblem_->box(EMBLEM, EMBLEM);
  centre();
}

// Emblem and name stand together in the middle.
void ThemeButton::centre() {
  const Rectangle name = label().textBounds();
  // Dividing by the scale gives the button's own points. With a height of 200 and a name 44 high,
  // top is 35.
  const double top = (height() / scaleY() - SIDE - EMBLEM - GAP - name.height) / 2;
  emblem_->place((width() / scaleX() - EMBLEM) / 2, top);
  label().y(top + EMBLEM + GAP - name.y);
}

void ThemeButton::theme(const std::string& name) {
  emblem_->texture(name.empty() ? nullptr : textureNamed(themeEmblem(name)));
  // 44 is tried first, then 42, 40 and so on while the name needs more than two lines. At 34 it
  // stays, even if it still does.
  for (int size = LARGEST; size >= SMALLEST && (size == LARGEST || lines() > LINES); size -= 2) {
    fontSize(size);
    text("");  // fits it anew
    text(name);
  }
  centre();
}

void ThemeButton::shrinkTo(double size) {
  AnswerButton::shrinkTo(size);
  centre();
}

void ThemeButton::setPlayer(const PlayerPtr& player, bool blankIfNone) {
  _avatarIcon->visible(player || blankIfNone);
  // With no face to show the button is not taken, and its state is left to the caller, as in
  // free().
  if (!isBusy()) return _avatarIcon->reset();
  if (player) {
    _avatarIcon->playerInfo(player);
  } else {
    _avatarIcon->reset();
    _avatarIcon->type(AvatarBorderEnum::CHAMPION);
  }
  state(TAKEN);
  stir();
  const auto pop = make<AppearAnimation>(ICON, false, true);
  pop->init(_avatarIcon.get(), POP, "easeOutBack");
  pop->start();
}

void ThemeButton::free() {
  setPlayer(nullptr);
  stopJellyAnimation();
  comeBack(*this);
  state(FREE);
}

}  // namespace quorbel
