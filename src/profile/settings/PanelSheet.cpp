#include "profile/settings/PanelSheet.h"

#include <algorithm>

#include "core/Dimension.h"
#include "stage/Stage.h"
#include "ui/Pictures.h"

namespace quorbel {

namespace {
constexpr double FREE = 200;  // of the stage's width, beside the page
constexpr double SHADOW = 28, BEYOND = 300;
constexpr double EDGE = 8, GILDING = 3;

double widthOfPage() { return Dimension::stageWidth() - FREE * Dimension::relativeScale(); }

// As high as the stage, from one colour at its left to another at its right.
std::shared_ptr<Quad> strip(double x, double width, std::uint32_t left, std::uint32_t right) {
  auto made = make<Quad>(width, Dimension::stageHeight(), left);
  for (auto corner : {Quad::TopRight, Quad::BottomRight}) made->corner(corner, right);
  made->x(x);
  return made;
}

}  // namespace

PanelSheet::PanelSheet()
    : tab(make<PanelTab>()),
      column(make<QuickColumn>()),
      page(make<SettingsPage>(widthOfPage())),
      inbox(make<NewsInbox>(widthOfPage())),
      pageWidth_(widthOfPage()) {}

double PanelSheet::columnWidth() const { return QuickColumn::WIDTH * Dimension::relativeScale(); }

void PanelSheet::build() {
  inside_ = make<Sprite>();
  addGround();
  controls_ = make<Sprite>();
  for (const auto& side : {page->asset(), inbox->asset()}) side->x(columnWidth());
  controls_->addChildren(page->asset(), inbox->asset(), column->asset());
  inside_->addChild(controls_);
  addChildren(inside_, tab);
  leavePage();
  reveal(false);
  place(0);
}

// A shadow and a gilded edge, as popups have; then a gradient that brightens towards the page, and the board
// on which either page stands. The ground goes on behind the page's end, for when the panel springs too far.
void PanelSheet::addGround() {
  constexpr std::pair<double, std::uint32_t> STRIPS[] = {
      {10, 0xB9AACF}, {15, 0xCDC1DF}, {25, 0xDDD3EA}, {70, 0xE9E2F3}};
  constexpr std::uint32_t AT_PAGE = 0xF8F4FC, PAGE = 0x6A1FB8, PAGE_BELOW = 0x3F0D7C;
  const double r = Dimension::relativeScale();
  edge_ = make<Sprite>();
  edge_->touchable(false);
  const auto shadow = strip(-EDGE - SHADOW, SHADOW, 0, 0);
  for (auto corner : {Quad::TopLeft, Quad::BottomLeft}) shadow->corner(corner, 0, 0);
  for (auto corner : {Quad::TopRight, Quad::BottomRight}) shadow->corner(corner, 0, 0.4);
  edge_->addChildren(shadow, strip(-EDGE, EDGE - GILDING, 0x8A14DB, 0xAA28FF),
                     strip(-GILDING, GILDING, 0xF0A31A, 0xFFCB3D));
  inside_->addChild(edge_);
  double x = 0;
  for (std::size_t i = 0; i < std::size(STRIPS); ++i) {
    const auto [width, color] = STRIPS[i];
    const auto next = i + 1 < std::size(STRIPS) ? STRIPS[i + 1].second : AT_PAGE;
    inside_->addChild(strip(x, width * r, color, next));
    x += width * r;
  }
  const auto page = strip(x, pageWidth_ + BEYOND, PAGE, PAGE);
  for (auto corner : {Quad::BottomLeft, Quad::BottomRight}) page->corner(corner, PAGE_BELOW);
  inside_->addChild(page);
  constexpr double MARGIN = 2, TOP = 30;  // it hangs from behind the page's head
  const auto board = panel("panel_board", pageWidth_ / r - 2 * MARGIN, Dimension::stageHeight() / r - TOP);
  board->scale(r);
  board->place(x + MARGIN * r, TOP * r);
  inside_->addChild(board);
}

void PanelSheet::place(double offset) {
  x(Dimension::stageWidth() + offset);
  edge_->alpha(std::clamp(-offset / columnWidth(), 0.0, 1.0));
  if (leaves_ && -offset <= columnWidth()) turnTo(false);
}

void PanelSheet::refresh(bool loggedIn) {
  column->refresh();
  page->refresh(loggedIn);
}

void PanelSheet::marks(const PanelMarks& marks) {
  column->marks(marks);
  tab->mark(marks.onTab());
}

void PanelSheet::showPage(bool messages) {
  turnTo(messages);
  column->page(!messages, messages);
  if (!messages) page->present();
}

void PanelSheet::leavePage() {
  leaves_ = true;
  column->page(false, false);
}

// Before the player's eyes one page dissolves into the other.
void PanelSheet::turnTo(bool messages) {
  constexpr double DISSOLVES = 0.2;  // seconds
  leaves_ = false;
  const bool isSeen = x() + columnWidth() < Dimension::stageWidth();
  if (messages == messages_ && isSeen) return;
  messages_ = messages;
  page->asset()->touchable(!messages);
  inbox->asset()->touchable(messages);
  if (turning_) turning_->cancel();
  if (!isSeen) return mix(messages);
  turning_ = Stage::current()->clock()->tween(this, DISSOLVES);
  turning_->value(mix_, messages, [this](double now) { mix(now); });
}

void PanelSheet::mix(double messages) {
  mix_ = messages;
  page->asset()->alpha(1 - messages);
  page->asset()->visible(messages < 1);
  inbox->asset()->alpha(messages);
  inbox->asset()->visible(messages > 0);
}

}  // namespace quorbel
