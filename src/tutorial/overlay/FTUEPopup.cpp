#include "tutorial/overlay/FTUEPopup.h"

#include "stage/Stage.h"
#include "tutorial/Tutorial.h"

namespace quorbel {

void FTUEPopup::data(Params request) {
  ids_ = request.get<std::vector<std::string>>("ids");
  targets_ = request.get<GuideTargets>("targets");
  options_ = request.get<GuideOptions>("data");
  step_ = 0;
}

void FTUEPopup::appear() {
  Stage::current()->addTouchListener({this, &FTUEPopup::onTouch});
  nextStep();
}

void FTUEPopup::nextStep() {
  if (step_ >= std::max<std::size_t>(ids_.size(), targets_.empty() ? 0 : 1)) return hide();
  const std::size_t now = step_++;
  if (now < options_.callbacks.size() && options_.callbacks[now]) options_.callbacks[now]();
}

void FTUEPopup::onTouch(const Touch& touch) {
  if (touch.phase == TouchPhase::Ended) nextStep();
}

void FTUEPopup::hide() {
  if (!asset()->stage()) return;
  Stage::current()->removeTouchListener({this, &FTUEPopup::onTouch});
  asset()->removeFromParent();
  Tutorial::instance().popupShown();
}

}  // namespace quorbel
