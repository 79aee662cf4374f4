/*
 * Plays a list of guide steps, one for each touch that counts. data() stores the steps and chooses
 * where the guide stands, appear() lets her rise if the first step has words, and nextStep() then
 * speaks, points and listens. After the last step hide() lets her sink, and onGone() clears up and
 * tells Tutorial. Callbacks can arrive while she is going, so leaving_ is checked before anything
 * new begins.
 */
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
std::string filled(std::string text, const GuideStep& step) {
  std::size_t from = 0;
  for (const auto& [mark, value] : step.words) {
    const std::size_t at = text.find(mark, from);
    // A mark that isn't in the text leaves `from` where it was, so the following marks can still
    // be found.
    if (at == text.npos) continue;
    text.replace(at, mark.size(), value);
    from = at + value.size();
  }
  return text;
}

}  // namespace

void FTUEPopup::prepareComponents() {
  BasePopup::prepareComponents();
  panel_ = make<GuidePanel>();
  circle_ = make<CirclePointer>();
  finger_ = make<FingerPointer>();
}

void FTUEPopup::addChildren() {
  // Touches pass through to the screen below. The guide hears them through a listener on the stage
  // instead.
  asset()->touchable(false);
  asset()->addChild(_item);
  _item->addChildren(circle_, finger_, panel_);
}

void FTUEPopup::data(Params request) {
  steps_ = request.get(STEPS);
  edge_ = request.get(EDGE);
  step_ = 0;
  // Comes last because standsOn() reads both the steps and the edge.
  panel_->stand(standsOn());
}

// Where she hides nothing that she points at.
double FTUEPopup::standsOn() const {
  // She keeps one place for the whole list, so the greatest place among its messages wins. The
  // order of those values is thus a ranking.
  auto wished = GuideMessage::BELOW;
  for (const auto& step : steps_) wished = std::max(wished, GuideMessage::of(step.id).place);
  const double floor = Dimension::stageHeight(), top = GuidePanel::top();
  const double places[] = {wished == GuideMessage::ABOVE         ? top
                           : wished == GuideMessage::BEHIND_EDGE ? edge_.value_or(top)
                                                                 : floor,
                           floor, top};
  // The wished place is tried first, then the floor, then the top. The first that covers no step's
  // target is taken; if each covers one, the wish stands.
  const auto* found = std::find_if(std::begin(places), std::end(places), [this](double bottom) {
    return std::none_of(steps_.begin(), steps_.end(), [bottom](const GuideStep& step) {
      return step.target && GuidePanel::hides(*step.target, bottom);
    });
  });
  return found == std::end(places) ? places[0] : *found;
}

void FTUEPopup::addedToStageHandler() {
  leaving_ = false;
  if (speaks()) Stage::current()->takesTouches(false);  // until she speaks
  BasePopup::addedToStageHandler();
}

void FTUEPopup::appear() {
  if (leaving_) return;
  // A first step without words needs no guide: its pointer shows at once and the panel doesn't
  // rise. An empty list ends in hide() the same way.
  if (!speaks()) return nextStep();
  Stage::current()->takesTouches(false);
  if (standsOn() == Dimension::stageHeight()) sendNotification(GuideNote(true));
  if (GuideMessage::of(steps_.front().id).mood != Guide::SORRY) {
    panel_->announce();
    sendNotification(StudioNote(StudioNote::CHEER, GREETING));
  }
  // hide() may be called while she rises, so leaving_ is checked again at the end.
  panel_->rise({this, [this] {
                  if (!leaving_) nextStep();
                }});
}

void FTUEPopup::nextStep() {
  if (step_ == steps_.size()) return hide();
  // Copied and counted before onShown runs, since that may call back into the popup, and data()
  // would replace steps_.
  const GuideStep step = steps_[step_++];
  if (!step.id.empty()) {
    panel_->say(step.id, filled(Tutorial::txt().getString(step.id), step));
    if (const std::string tag = GuideMessage::of(step.id).tag; !tag.empty())
      sendNotification(PageTagNote(tag));
  }
  if (step.onShown) step.onShown();
  // onShown may have hidden the guide. Going on would point and listen again after hide() had
  // stopped both.
  if (leaving_) return;
  point(step);
  panel_->invite(!finger());
  hearTouches(true);
}

void FTUEPopup::point(const GuideStep& step) {
  if (pointer_) pointer_->hide();
  pointer_ = nullptr;
  const bool isFinger = step.pointer == BasePointer::T_FINGER || step.pointer == BasePointer::T_SLIDER;
  if (!step.target || (!isFinger && step.pointer != BasePointer::T_CIRLE)) return;
  pointer_ = isFinger ? std::shared_ptr<BasePointer>(finger_) : circle_;
  pointer_->data({step.pointer, *step.target, step.turn});
  pointer_->show();
}

void FTUEPopup::hearTouches(bool on) {
  auto& stage = *Stage::current();
  // Also needed when listening ends: hide() can come before the first step, while touches are
  // still blocked.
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
  // With her popup as child 1 of 3, only child 2 is asked normally, but children 0 to 2 while a
  // finger taps.
  for (int i = finger() ? 0 : popups->childIndex(asset().get()) + 1; i < popups->numChildren(); ++i)
    if (touch.isOn(*popups->childAt(i))) return true;
  return false;
}

void FTUEPopup::onTouch(const Touch& touch) {
  if (touch.phase == TouchPhase::Moved) return;
  const auto target = finger();
  // Judged anew when the touch ends: one that slides off the finger's target only releases the
  // panel and doesn't lead on.
  const bool counts = !touch.isLost && !isForAnother(touch) && (!target || target->contains(touch.global));
  if (touch.phase == TouchPhase::Began) {
    if (counts) panel_->press(true);
    return;
  }
  if (!counts) return panel_->press(false);
  nextStep();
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
  // She is off the stage before Tutorial hears of it in popupShown().
  asset()->removeFromParent();
  leavePictures();
  Tutorial::instance().popupShown();
}

}  // namespace quorbel
