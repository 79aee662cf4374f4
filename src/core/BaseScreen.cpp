#include "core/BaseScreen.h"

#include "core/Dimension.h"
#include "stage/Stage.h"

namespace quorbel {

void BaseScreen::build() {
  clock_ = make<AnimationClock>();
  AbstractView::build();
  // Nothing of a screen reaches into the one beside it while they slide.
  const double beside = edge_ ? edge_->width() : 0;
  asset()->clipRect(
      Rectangle{-beside, 0, beside + Dimension::stageWidth(), double(Dimension::stageHeight())});
  asset()->addEventListener(DisplayObject::REMOVED_FROM_STAGE,
                            {this, [this] { Stage::current()->clock()->remove(clock_.get()); }});
  asset()->addEventListener(DisplayObject::ADDED_TO_STAGE,
                            {this, [this] { Stage::current()->clock()->add(clock_); }});
  if (appearing_)
    asset()->addEventListener(DisplayObject::ADDED_TO_STAGE, {this, &BaseScreen::addedToStageHandler});
}

void BaseScreen::addedToStageHandler() {
  asset()->x(Dimension::stageWidth());  // out of sight until its pictures are there
  waits_ = true;
  early_ = {};  // it may have been left before they came
  takePictures(*asset(), {this, &BaseScreen::onPictures});
}

void BaseScreen::onPictures() {
  if (!std::exchange(waits_, false) || !asset()->stage()) return;
  updateVisibility();
  appear();
  for (const auto& [name, value] : std::exchange(early_, {})) setParam(name, value);
}

void BaseScreen::appear() {
  if (slide_) slide_->cancel();  // asked for again while it was leaving
  asset()->unflatten();          // it has changed since
  asset()->alpha(1);
  asset()->x(Dimension::stageWidth());
  asset()->touchable(false);
  asset()->addFrameListener({this, &BaseScreen::onNext});
}

void BaseScreen::onNext() {
  asset()->removeFrameListener({this, &BaseScreen::onNext});
  if (edge_) asset()->addChild(edge_);
  slide(0, {this, &BaseScreen::onAppearCompleteHandler});
}

void BaseScreen::hide() {
  asset()->removeFrameListener({this, &BaseScreen::onNext});
  if (std::exchange(waits_, false)) return onHideCompleteHandler();  // nobody has seen it
  slide(-Dimension::stageWidth(), {this, &BaseScreen::onHideCompleteHandler});
}

void BaseScreen::slide(double to, Callback<> done) {
  if (slide_) slide_->cancel();
  asset()->flatten();
  asset()->touchable(false);
  slide_ = Stage::current()->clock()->tween(asset().get(), SLIDE, SLIDING);
  slide_->x(to);
  slide_->onComplete = std::move(done);
}

void BaseScreen::onAppearCompleteHandler() {
  asset()->touchable(true);
  asset()->unflatten();
  if (edge_) edge_->removeFromParent();
  sendTag();
}

void BaseScreen::onHideCompleteHandler() {
  asset()->unflatten();
  asset()->removeFromParent();
  leavePictures();
}

bool BaseScreen::setParam(const std::string& name, const std::any& value) {
  auto setter = setters_.find(name);
  if (setter == setters_.end()) return false;
  if (waits_)
    early_[name] = value;
  else
    setter->second(value);
  return true;
}

}  // namespace quorbel
