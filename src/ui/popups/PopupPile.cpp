#include "ui/popups/PopupPile.h"

#include <algorithm>
#include <utility>
#include <vector>

#include "core/Dimension.h"
#include "stage/Stage.h"
#include "stage/Tween.h"

namespace quorbel {

namespace {

constexpr double SHRINKS = 0.3, RETURNS = 0.3;  // seconds: one that leaves can be seen until then
constexpr double SMALL = 0.7;

struct Shown {
  SpritePtr popup;
  DisplayPtr dim, content;
  bool isLeaving() const { return dim->name() == PopupPile::LEAVING; }
};

// Returns the popups of a layer, the uppermost first. A toast has no dim layer and is left out.
std::vector<Shown> shownOn(const Sprite& popups) {
  std::vector<Shown> shown;
  for (int i = popups.numChildren() - 1; i >= 0; --i) {
    const auto popup = std::dynamic_pointer_cast<Sprite>(popups.childAt(i));
    const auto dim = popup ? popup->childAt(0) : nullptr;
    if (dim && (dim->name() == PopupPile::LEAVING || dim->name() == PopupPile::DIM))
      shown.push_back({popup, dim, popup->childAt(1)});
  }
  return shown;
}

// Lets a popup grow back once the one above it has shrunk away, so that two panels are never seen one upon
// the other.
void comeBack(const Shown& shown) {
  auto* content = shown.content.get();
  content->alpha(0);
  auto growth = Stage::current()->clock()->tween(content, RETURNS, "easeOutBack");
  growth->delay(SHRINKS);
  growth->onStart = {content, [content] { content->alpha(1); }};
  growth->value(SMALL, 1, [content, dim = shown.dim](double part) {
    if (dim->name() != PopupPile::LEAVING) content->scale(part * Dimension::relativeScale());
  });
}

// Shows only the uppermost dim layer that isn't transparent. That of the uppermost popup stays visible in any
// case, to take the touches.
void dimOnce(const std::vector<Shown>& all) {
  const bool oneStays = !std::ranges::all_of(all, &Shown::isLeaving);
  bool isDark = false;
  for (const Shown& shown : all) {
    if (oneStays && shown.isLeaving()) shown.dim->alpha(0);
    const bool dims = !isDark && shown.dim->alpha() > 0;
    shown.dim->visible(dims || &shown == &all.front());
    isDark |= dims;
  }
}

// Hides the popups below one that stays, until it leaves.
void hideCovered(const std::vector<Shown>& all) {
  bool isCovered = false, oneLeaves = false;
  for (const Shown& shown : all) {
    if (oneLeaves && !isCovered && shown.popup->alpha() == 0) comeBack(shown);
    shown.popup->alpha(isCovered ? 0 : 1);
    if (shown.content->visible()) (shown.isLeaving() ? oneLeaves : isCovered) = true;
  }
}

}  // namespace

double PopupPile::showUppermost(const Sprite& popups) {
  const auto all = shownOn(popups);
  double before = 0;
  for (const Shown& shown : all)
    if (&shown != &all.front() && shown.dim->visible()) before = std::max(before, shown.dim->alpha());
  dimOnce(all);
  hideCovered(all);
  return before;
}

double PopupPile::clearPlace(const Sprite& popups, const Sprite& coming) {
  double height = 0;
  for (const Shown& shown : shownOn(popups)) {
    if (shown.popup.get() == &coming) continue;
    if (shown.content->visible() && shown.popup->alpha() > 0)
      height = std::max(height, shown.content->bounds(&popups).height);
    if (shown.isLeaving()) shown.content->visible(false);
  }
  showUppermost(popups);
  return height;
}

}  // namespace quorbel
