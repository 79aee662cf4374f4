#include "profile/settings/PanelSheet.h"

#include <algorithm>

#include "core/Dimension.h"

namespace quorbel {

namespace {
constexpr double FREE = 200;  // of the stage's width, beside the page
constexpr double SHADOW = 28, BEYOND = 300;

double widthOfPage() { return Dimension::stageWidth() - FREE * Dimension::relativeScale(); }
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
  showPage(false, false);
  reveal(false);
  place(0);
}

// A shadow, then strips that brighten towards the page. White goes on behind it, for when the panel springs
// too far.
void PanelSheet::addGround() {
  constexpr std::pair<double, std::uint32_t> STRIPS[] = {
      {10, 0xBFB3D0}, {15, 0xCFC5DE}, {25, 0xDCD4E8}, {70, 0xE8E2F1}};
  const double r = Dimension::relativeScale(), height = Dimension::stageHeight();
  shadow_ = make<Quad>(SHADOW, height, 0);
  for (auto corner : {Quad::TopLeft, Quad::BottomLeft}) shadow_->corner(corner, 0, 0);
  for (auto corner : {Quad::TopRight, Quad::BottomRight}) shadow_->corner(corner, 0, 0.4);
  shadow_->x(-SHADOW);
  shadow_->touchable(false);
  inside_->addChild(shadow_);
  double x = 0;
  const auto strip = [&](double width, std::uint32_t color) {
    auto made = make<Quad>(width, height, color);
    made->x(x);
    x += width;
    inside_->addChild(made);
  };
  for (const auto& [width, color] : STRIPS) strip(width * r, color);
  strip(pageWidth_ + BEYOND, 0xFFFFFF);
}

void PanelSheet::place(double offset) {
  x(Dimension::stageWidth() + offset);
  shadow_->alpha(std::clamp(-offset / columnWidth(), 0.0, 1.0));
}

void PanelSheet::refresh(bool loggedIn) {
  column->refresh();
  page->refresh(loggedIn);
}

void PanelSheet::marks(const PanelMarks& marks) {
  column->marks(marks);
  tab->mark(marks.onTab());
}

void PanelSheet::showPage(bool full, bool messages) {
  page->asset()->visible(!messages);
  inbox->asset()->visible(messages);
  column->page(full && !messages, full && messages);
}

}  // namespace quorbel
