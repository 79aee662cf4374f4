#include "duels/missions/MissionFirstTimePopup.h"

#include <cmath>

#include "core/Constants.h"
#include "core/Dimension.h"
#include "core/SoundEnum.h"
#include "duels/missions/Missions.h"
#include "stage/Stage.h"
#include "ui/layout/DesignPage.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {

constexpr double TILT = -M_PI / 20, SWING = -0.7;  // of the sign: at rest, and where it comes from
constexpr double HALO = 820, SIGN_ABOVE_MIDDLE = 160;

void animate(DisplayObject& part, double seconds, const char* easing, double rotation) {
  Stage::current()->clock()->removeTweens(&part);
  Stage::current()->clock()->tween(&part, seconds, easing)->rotation(rotation);
}

}  // namespace

MissionFirstTimePopup::MissionFirstTimePopup() {
  _appearSoundName = SoundEnum::MISSION_LOGO_APPEARS;
  _appearSoundVolume = Constants::SOUND_VOLUME;
}

void MissionFirstTimePopup::prepareComponents() {
  BasePopup::prepareComponents();
  blackBackground->color(0x1A0440);
  dim_ = 0.75;
  ground_ = make<Quad>(DesignPage::WIDTH, Dimension::stageHeight() / Dimension::relativeScale());
  ground_->alpha(0);
  ground_->addTouchListener({this, &MissionFirstTimePopup::onTouch});
  halo_ = picture("bonus_galo");
  halo_->box(HALO, HALO);
  sign_ = picture("missionGold");
  for (const auto& image : {halo_, sign_}) image->touchable(false);
  const double below = ground_->height() / 2 - SIGN_ABOVE_MIDDLE - 60;
  description_ = words("", styles::TEXT.white().sized(38), 0.88 * DesignPage::WIDTH, below);
  description_->vAlign(Align::Top);
  delay_ = make<DelayCall>(DELAY);
}

void MissionFirstTimePopup::addChildren() {
  BasePopup::addChildren();
  _item->addChildren(ground_, halo_, sign_, description_);
}

void MissionFirstTimePopup::layout() {
  const double middle = DesignPage::WIDTH / 2, y = ground_->height() / 2 - SIGN_ABOVE_MIDDLE;
  _item->pivotX(middle);
  _item->pivotY(ground_->height() / 2);
  _item->place(Dimension::halfStageWidth(), Dimension::halfStageHeight());
  for (const auto& image : {halo_, sign_}) {
    image->pivotX(image->ownBounds().width / 2);
    image->pivotY(image->ownBounds().height / 2);
    image->place(middle, y);
  }
  description_->place((DesignPage::WIDTH - description_->width()) / 2, y + 190);
}

void MissionFirstTimePopup::data(Params value) {
  BasePopup::data(std::move(value));
  if (const auto mission = _data.get(MISSION)) description_->text(mission->description);
  progress_ = _data.get(PROGRESS);
  closeCallback_ = _data.get(CLOSE_CALLBACK);
}

void MissionFirstTimePopup::appear() {
  BasePopup::appear();
  halo_->rotation(0);
  animate(*halo_, 10, "linear", 0.8);
  sign_->rotation(SWING);
  animate(*sign_, 1.6, "easeOutElastic", TILT);
}

void MissionFirstTimePopup::onAppearCompleteHandler() {
  BasePopup::onAppearCompleteHandler();
  delay_->delayClouser = {this, &MissionFirstTimePopup::hide};
  delay_->start();
  if (!progress_) return;
  progress_->progress = std::max(progress_->progress, MissionProgressVO::PRESENTED);
  Missions::inst().save();
}

void MissionFirstTimePopup::onTouch(const Touch& touch) {
  if (touch.phase == TouchPhase::Ended && !touch.isLost) hide();
}

void MissionFirstTimePopup::hide() {
  delay_->reset();
  delay_->delayClouser = nullptr;
  BasePopup::hide();
}

void MissionFirstTimePopup::onHideCompleteHandler() {
  BasePopup::onHideCompleteHandler();
  closed();
  progress_ = nullptr;
  std::exchange(closeCallback_, nullptr)();
}

}  // namespace quorbel
