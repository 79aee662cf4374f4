#include "duels/missions/MissionInfoPopup.h"

#include "core/Constants.h"
#include "core/TextsEnum.h"
#include "duels/missions/MissionProgressVO.h"
#include "duels/missions/MissionStatusIcon.h"

namespace quorbel {

namespace {
constexpr Point SKIP_ROOM{400, 108};  // with what is free below the button
}

void MissionInfoPopup::fill(Column& content) {
  auto icon = make<MissionStatusIcon>(MissionStatusIcon::ACCOMPLISHED);
  icon->scale(0.74);
  show(content, icon, 186, "goldRect");
  content.spring();
  text_ = content.add(make<MissionText>(WIDTH + 36));
  content.spring();
  skip_ = content.add(make<Column>(SKIP_ROOM.x, SKIP_ROOM.y));
  skip_->add(button(TextsEnum::SKIP, SKIP_ROOM.x, {this, [this] { choose(SKIP); }}));
  const auto go = stand(content, bigButton(TextsEnum::GO, {this, [this] { choose(PLAY); }}));
  cost_ = CostView::on(*go);
  cost_->text(Constants::getGameConst(GameConst::PARAM_COST_MISSION).text());
}

void MissionInfoPopup::data(Params value) {
  FramedPopup::data(std::move(value));
  status_ = 0;
  const auto mission = _data.get(MISSION_VO);
  const auto progress = _data.get(PROGRESS_VO);
  if (mission) text_->vo(*mission);
  skip_->visible(progress && progress->canSkip);
  cost_->visible(progress && progress->fails > 0);
  arrange();
}

void MissionInfoPopup::choose(int choice) {
  status_ = choice;
  hide();
}

void MissionInfoPopup::onHideCompleteHandler() {
  FramedPopup::onHideCompleteHandler();
  const int choice = std::exchange(status_, 0);
  if (choice > 0) _data.get(CALLBACK)(choice);
}

}  // namespace quorbel
