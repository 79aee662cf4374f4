#include "ui/Background.h"

#include <algorithm>

#include "core/Dimension.h"
#include "core/NavigationNotes.h"
#include "core/ViewRegistry.h"
#include "stage/Stage.h"
#include "ui/GrayscaleFilter.h"

namespace quorbel {

namespace {

constexpr std::uint32_t CYAN = 0x01A2B6, DEEP = 0x0A5C9E, DARK = 0x403F41, EDGE = 0x403E41;
constexpr double DELTA_Y = 0.45, BACKGROUND_RATIO = 1.109375, UPPER_PART = 0.8, EDGE_HEIGHT = 400,
                 SLIDE = 0.5;

}  // namespace

double Background::scale() { return BACKGROUND_RATIO * std::max(1.0, Dimension::scale()); }

void Background::initializeContent() {
  backing_ = make<Quad>(Dimension::stageWidth(), Dimension::stageHeight(), CYAN);
  makePicture();
  makeFrame();
  asset()->addChild(backing_);
  asset()->addChild(picture_);
  addListener(ShowScreenNote::NAME, {this, &Background::onShowScreen});
}

// The middle of the picture, as high as the stage shows of it. Two images, so that the lower can fade out.
void Background::makePicture() {
  const double width = Dimension::stageWidth(), height = Dimension::stageHeight();
  picture_ = make<Sprite>();
  picture_->touchable(false);
  upper_ = picture("background");
  lower_ = picture("background");
  double across = 1, down = 1;
  if (height > width && upper_->texture()) {
    across = width / upper_->texture()->width() / scale();
    down = std::min(1.0, Dimension::scale());
  }
  const double left = (1 - across) / 2;
  upper_->window({left, 0, across, UPPER_PART * down});
  lower_->window({left, UPPER_PART * down, across, (1 - UPPER_PART) * down});
  upper_->box(width, UPPER_PART * height);
  lower_->box(width, (1 - UPPER_PART) * height);
  lower_->y(UPPER_PART * height);
  picture_->addChild(upper_);
  picture_->addChild(lower_);
  picture_->flatten();
}

void Background::makeFrame() {
  frame_ = make<Sprite>();
  frame_->touchable(false);
  auto top = make<Quad>(Dimension::stageWidth(), EDGE_HEIGHT, EDGE);
  auto bottom = make<Quad>(Dimension::stageWidth(), EDGE_HEIGHT, EDGE);
  for (auto corner : {Quad::BottomLeft, Quad::BottomRight}) top->corner(corner, EDGE, 0);
  for (auto corner : {Quad::TopLeft, Quad::TopRight}) bottom->corner(corner, EDGE, 0);
  bottom->y(Dimension::stageHeight() - EDGE_HEIGHT);
  frame_->addChild(top);
  frame_->addChild(bottom);
  frame_->flatten();
}

void Background::onShowScreen(const Notification& note) {
  const auto& screen = note.as<ShowScreenNote>().screenName;
  const Backdrop look = ViewRegistry::entry(screen).backdrop;
  if (greyEnd_) greyEnd_->cancel();
  if (slide_) slide_->cancel();
  if (screen == "MapScreen" && frame_->parent()) {
    greyEnd_ = Stage::current()->clock()->delayCall({this, [this] { grey(false); }}, SLIDE);
  } else {
    grey(look.grey);
  }
  const double low = look.up ? 0 : 1;
  lower_->cornerAlpha({1, 1, low, low});
  picture_->unflatten();
  picture_->flatten();
  picture_->alpha(look.opacity);
  look.up ? moveUp(look.slide) : picture_->y(0);
}

void Background::moveUp(double seconds) {
  const double up = -DELTA_Y * upper_->height();
  if (seconds <= 0) return picture_->y(up);
  slide_ = make<Tween>(picture_.get(), seconds, "easeOut");
  slide_->y(up);
  Stage::current()->clock()->add(slide_);
}

void Background::grey(bool on) {
  for (const auto& part : {upper_, lower_}) part->filter(on ? GrayscaleFilter(0.5f, 0.2f, 0.3f) : Filter{});
  picture_->unflatten();
  picture_->flatten();
  backing_->color(on ? DARK : CYAN);
  for (auto corner : {Quad::BottomLeft, Quad::BottomRight}) backing_->corner(corner, on ? DARK : DEEP, 1);
  on ? asset()->addChild(frame_) : frame_->removeFromParent();
}

}  // namespace quorbel
