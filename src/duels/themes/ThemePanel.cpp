/*
 * Slides a panel with four theme buttons up from below the stage. themes() fills the buttons,
 * enter() raises the panel, and leave() puts it back below, hidden, which is also how build()
 * ends. hesitate() stirs the buttons still free and settle() shows off those taken; both go by
 * isBusy().
 */
#include "duels/themes/ThemePanel.h"

#include "core/Dimension.h"
#include "stage/AnimationClock.h"
#include "stage/Quad.h"
#include "ui/layout/DesignPage.h"
#include "ui/layout/Parts.h"
#include "ui/motion/Verdict.h"

namespace quorbel {

namespace {
constexpr int THEMES = 4;
constexpr double HEADER_TOP = 8, HEADER_HEIGHT = 100, BUTTONS_TOP = 134, GAP = 20;
constexpr double BUTTON_WIDTH = 290, BUTTON_HEIGHT = 200, WAIT = 1, RISE = 0.5;
constexpr std::uint32_t UPPER = 0xFFFFFF, LOWER = 0xDCC6F7;
}  // namespace

void ThemePanel::build() {
  const double scale = Dimension::relativeScale(), width = Dimension::stageWidth();
  auto board = make<Quad>(width, HEIGHT * scale + 2, UPPER);
  for (const auto corner : {Quad::BottomLeft, Quad::BottomRight}) board->corner(corner, LOWER);
  const auto art = picture("themes_background_art"), edge = picture("panel_top_sparkle");
  art->box(width, HEIGHT * scale);
  edge->box(width, edge->height() * scale);
  edge->y(-edge->height() / 2);

  auto page = make<Sprite>();
  page->scale(scale);
  page->x((width - DesignPage::WIDTH * scale) / 2);
  header_ = words("", styles::TEXT.sized(34), 620, HEADER_HEIGHT);
  header_->place((DesignPage::WIDTH - 620) / 2.0, HEADER_TOP);
  page->addChild(header_);
  // The last two buttons get a sprite of their own, so that makeWay() can fade them without the
  // upper two.
  lowerRow_ = make<Sprite>();
  page->addChild(lowerRow_);
  const double left = (DesignPage::WIDTH - 2 * BUTTON_WIDTH - GAP) / 2;
  for (int i = 0; i < THEMES; ++i) {
    auto button = make<ThemeButton>();
    button->name("Thème " + std::to_string(i + 1));
    button->width(BUTTON_WIDTH);
    button->height(BUTTON_HEIGHT);
    // i / 2 is a whole number, the row. For i = 3 the button stands 310 to the right of `left` and
    // 354 from the top.
    button->place(left + i % 2 * (BUTTON_WIDTH + GAP), BUTTONS_TOP + i / 2 * (BUTTON_HEIGHT + GAP));
    (i < 2 ? page : lowerRow_)->addChild(button);
    buttons_.push_back(button);
  }
  addChildren(board, art, edge, page);
  leave();
}

void ThemePanel::themes(const std::vector<std::string>& labels) {
  for (std::size_t i = 0; i < buttons_.size(); ++i) {
    buttons_[i]->visible(i < labels.size());
    buttons_[i]->free();
    buttons_[i]->theme(i < labels.size() ? labels[i] : "");
  }
  // This waits until all the names are set, since theme() may give each button a different size.
  ThemeButton::inOneSize(buttons_);
}

double ThemePanel::top() const { return Dimension::stageHeight() - HEIGHT * Dimension::relativeScale(); }

void ThemePanel::leave() {
  y(Dimension::stageHeight());
  visible(false);
  lowerRow_->alpha(1);
}

void ThemePanel::makeWay(AnimationClock& clock, bool guideComes) {
  constexpr double SECONDS = 0.6;
  // A fade still running the other way would otherwise work against the new one.
  clock.removeTweens(lowerRow_.get());
  clock.tween(lowerRow_.get(), SECONDS)->alpha(guideComes ? 0 : 1);
}

void ThemePanel::enter(AnimationClock& clock, Callback<> there) {
  auto rise = clock.tween(this, RISE, "easeInOut");
  rise->delay(WAIT).y(top());
  // The panel stays hidden during the second of waiting; `there` is called after 1.5 seconds in
  // all.
  rise->onStart = {this, [this] { visible(true); }};
  rise->onComplete = std::move(there);
}

void ThemePanel::settle(AnimationClock& clock) {
  constexpr double SECONDS = 2.5, EACH = 0.45, HOP = 0.08;
  double turn = 0;
  for (const auto& button : buttons_) {
    if (!button->isBusy()) {
      stepBack(*button);
      continue;
    }
    shineAround(*button, SECONDS, Ground::PALE);
    // Only taken buttons count as turns. With two of them the first hops at 0.45 and 1.35 seconds,
    // the second at 0.9 and 1.8, so they alternate.
    for (double at = EACH * ++turn; at < SECONDS - EACH; at += 2 * EACH)
      clock.delayCall({button.get(), [button = button.get()] { button->hop(HOP); }}, at);
  }
}

void ThemePanel::hesitate(AnimationClock& clock) {
  constexpr double EACH = 0.55;
  double at = 0;
  for (const auto& button : buttons_) {
    if (button->isBusy()) continue;
    const auto look = [button = button.get()] {
      // Asked again, because a player may have got this theme since the call was set up.
      if (!button->isBusy()) button->stir();
    };
    clock.delayCall({this, look}, at);
    at += EACH;
  }
}

}  // namespace quorbel
