#include "tutorial/overlay/FTUEPopup.h"

#include <algorithm>

#include "core/NavigationNotes.h"
#include "core/StudioNote.h"
#include "notes/TutorialNotes.h"
#include "stage/Stage.h"
#include "tutorial/Tutorial.h"

namespace quorbel {

namespace {

constexpr double GREETING = 0.6;  // of the hall

// Each value in the place of its mark. They stand in the text in this order, so that nothing inside a value
// is taken for a mark.
std::string filled(std::string text, const GuideOptions::Words& marks, const GuideOptions::Words& values) {
  std::size_t from = 0;
  for (std::size_t i = 0; i < std::min(marks.size(), values.size()); ++i) {
    const std::size_t at = text.find(marks[i], from);
    if (at == text.npos) continue;
    text.replace(at, marks[i].size(), values[i]);
    from = at + values[i].size();
  }
  return text;
}

template <class List>
typename List::value_type at(const List& list, std::size_t step, typename List::value_type none = {}) {
  return step < list.size() ? list[step] : none;
}

}  // namespace

void FTUEPopup::prepareComponents() {
  BasePopup::prepareComponents();
  panel_ = make<GuidePanel>();
  circle_ = make<CirclePointer>();
  finger_ = make<FingerPointer>();
}

void FTUEPopup::addChildren() {
  asset()->touchable(false);
  asset()->addChild(_item);
  _item->addChildren(circle_, finger_, panel_);
}

void FTUEPopup::data(Params request) {
  ids_ = request.get<std::vector<std::string>>("ids");
  targets_ = request.get<GuideTargets>("targets");
  options_ = request.get<GuideOptions>("data");
  step_ = target_ = 0;
  panel_->stand(standsOn());
}

// Where she hides nothing that she points at.
double FTUEPopup::standsOn() const {
  auto wished = GuideMessage::BELOW;
  for (const auto& id : ids_) wished = std::max(wished, GuideMessage::of(id).place);
  const double floor = Dimension::stageHeight(), top = GuidePanel::top();
  const double places[] = {wished == GuideMessage::ABOVE         ? top
                           : wished == GuideMessage::BEHIND_EDGE ? options_.edge.value_or(top)
                                                                 : floor,
                           floor, top};
  const auto* found = std::find_if(std::begin(places), std::end(places), [this](double bottom) {
    return std::none_of(targets_.begin(), targets_.end(), [bottom](const auto& target) {
      return target && GuidePanel::hides(*target, bottom);
    });
  });
  return found == std::end(places) ? places[0] : *found;
}

void FTUEPopup::addedToStageHandler() {
  leaving_ = false;
  if (!ids_.empty()) Stage::current()->takesTouches(false);  // until she speaks
  BasePopup::addedToStageHandler();
}

void FTUEPopup::appear() {
  if (leaving_) return;
  if (ids_.empty()) return nextStep();
  Stage::current()->takesTouches(false);
  if (standsOn() == Dimension::stageHeight()) sendNotification(GuideNote(true));
  if (GuideMessage::of(ids_.front()).mood != Guide::SORRY) {
    panel_->announce();
    sendNotification(StudioNote(StudioNote::CHEER, GREETING));
  }
  panel_->rise({this, [this] {
                  if (!leaving_) nextStep();
                }});
}

void FTUEPopup::nextStep() {
  const std::size_t steps = ids_.empty() && !targets_.empty() ? 1 : ids_.size();
  if (step_ >= steps) return hide();
  const std::size_t now = step_++;
  if (now < ids_.size()) {
    const std::string& id = ids_[now];
    panel_->say(id, filled(Tutorial::txt().getString(id), at(options_.replaceTags, now),
                           at(options_.replaceValues, now)));
    if (const std::string tag = GuideMessage::of(id).tag; !tag.empty()) sendNotification(PageTagNote(tag));
  }
  if (const auto shown = at(options_.callbacks, now)) shown();
  if (leaving_) return;
  point(now);
  panel_->invite(!finger());
  hearTouches(true);
}

void FTUEPopup::point(std::size_t step) {
  if (pointer_) pointer_->hide();
  pointer_ = nullptr;
  const int kind = at(options_.pointerTypes, step, -1);
  const bool isFinger = kind == BasePointer::T_FINGER || kind == BasePointer::T_SLIDER;
  if (!isFinger && kind != BasePointer::T_CIRLE) return;
  const auto target = at(targets_, target_++);
  if (!target) return;
  pointer_ = isFinger ? std::shared_ptr<BasePointer>(finger_) : circle_;
  pointer_->data({kind, *target, options_.pointerData.rotation});
  pointer_->show();
}

void FTUEPopup::hearTouches(bool on) {
  auto& stage = *Stage::current();
  stage.takesTouches(true);
  if (on)
    stage.addTouchListener({this, &FTUEPopup::onTouch});
  else
    stage.removeTouchListener({this, &FTUEPopup::onTouch});
}

std::optional<Rectangle> FTUEPopup::finger() const {
  const bool taps = pointer_ && pointer_->data().type == BasePointer::T_FINGER;
  return taps ? std::optional(pointer_->data().target) : std::nullopt;
}

// What has come up over her is answered first; a finger waits for what lies under any popup.
bool FTUEPopup::isForAnother(const Touch& touch) const {
  const Sprite* popups = asset()->parent();
  for (int i = finger() ? 0 : popups->childIndex(asset().get()) + 1; i < popups->numChildren(); ++i)
    if (touch.isOn(*popups->childAt(i))) return true;
  return false;
}

void FTUEPopup::onTouch(const Touch& touch) {
  if (touch.phase == TouchPhase::Moved) return;
  const auto target = finger();
  const bool counts = !touch.isLost && !isForAnother(touch) && (!target || target->contains(touch.global));
  if (touch.phase == TouchPhase::Began) {
    if (counts) panel_->press(true);
    return;
  }
  if (!counts) return panel_->press(false);
  step_ < ids_.size() ? nextStep() : hide();
}

void FTUEPopup::hide() {
  if (!asset()->stage() || leaving_) return;
  leaving_ = true;
  hearTouches(false);
  if (pointer_) pointer_->hide();
  sendNotification(GuideNote(false));
  panel_->sink({this, &FTUEPopup::onGone});
}

void FTUEPopup::onGone() {
  pointer_ = nullptr;
  asset()->removeFromParent();
  leavePictures();
  Tutorial::instance().popupShown();
}

}  // namespace quorbel
