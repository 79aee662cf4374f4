#include "duels/missions/MissionSkipPopup.h"

#include "core/Constants.h"
#include "core/TextUtils.h"
#include "core/TextsEnum.h"
#include "duels/missions/MissionStatusIcon.h"
#include "duels/missions/Missions.h"
#include "server/StatisticManager.h"
#include "shop/adverts/RewardingManager.h"
#include "stage/LastTap.h"

namespace quorbel {

namespace {

constexpr double FRAME_HEIGHT = 222, HIGHER = 325, BUTTON_WIDTH = 440, APART = 20, BUSY = 100;
constexpr double BELOW_TEXT = 10;  // the text above it has room around its letters
constexpr double ROW = 32, BELOW_QUESTION = 12;

std::string credits() {
  return TextUtils::filled(TextsEnum::MISSION_SKIP_3_2, "[X]",
                           Constants::getGameConst(GameConst::PARAM_MISSION_AMOUNT_CREDITS).text());
}

}  // namespace

void MissionSkipPopup::fill(Column& content) {
  const std::string rows[] = {
      TextsEnum::MISSION_SKIP_2, std::string(TextsEnum::MISSION_SKIP_3_1) + " <b>" + credits() + "</b>",
      std::string(TextsEnum::MISSION_SKIP_4_1) + " <b>" + TextsEnum::MISSION_SKIP_4_2 + "</b>"};
  const auto refused = make<MissionStatusIcon>(MissionStatusIcon::FAILED);
  refused->scale(0.8);
  frame_ = content.add(make<Showcase>(refused, FRAME_HEIGHT, "goldRect"));
  content.spring();
  content.add(words(TextsEnum::MISSION_SKIP_1, styles::BUTTON.sized(38), WIDTH, 56));
  for (const auto& row : rows) {
    const double gap = advertRow_ ? 0 : BELOW_QUESTION;
    advertRow_ = content.add(words(row, styles::CAPTION.sized(25), WIDTH + 16, ROW), gap);  // the last one
    advertRow_->markup(true);
  }
  content.spring();
  buttons_ = content.add(make<Column>(BUTTON_WIDTH), BELOW_TEXT);
  const auto pays = [this](int type) { return EventDispatcher::Listener{this, [this, type] { pay(type); }}; };
  const auto credits =
      buttons_->add(mainButton(TextsEnum::USE_CREDITS, BUTTON_WIDTH, pays(MissionSkipFlow::BY_CREDITS)));
  LastTap::inst().costs(*credits);
  standing(credits);
  advert_ = buttons_->add(button(TextsEnum::START_AD, BUTTON_WIDTH, pays(MissionSkipFlow::BY_ADVERT)), APART);
  content.spring(0.4);
  probe_ = make<InternetConectionCheckFlow>(_item, Constants::REWARD_CHECK_URL());
}

void MissionSkipPopup::offerAdvert(bool value) {
  advert_->visible(value);
  advertRow_->visible(value);
  arrange();
  const Point middle = buttons_->bounds(_item.get()).centre();
  probe_->busyViewport({middle.x - BUSY / 2, middle.y - BUSY / 2, BUSY, BUSY});
}

void MissionSkipPopup::data(Params value) {
  FramedPopup::data(std::move(value));
  if (!asset()->stage())
    frame_->enlarge(RewardingManager::instance().isMissionSkipRewardAvailable() ? FRAME_HEIGHT : HIGHER);
  progress_ = _data.get(PROGRESS, progress_);
  callback_ = _data.get(CALLBACK, callback_);
}

void MissionSkipPopup::appear() {
  offerAdvert(RewardingManager::instance().isMissionSkipRewardAvailable());
  buttons_->alpha(0);  // they keep their room
  buttons_->touchable(false);
  probe_->showBusy();  // the floor isn't empty while the popup comes
  FramedPopup::appear();
}

void MissionSkipPopup::onAppearCompleteHandler() {
  FramedPopup::onAppearCompleteHandler();
  const auto onUnreachable = [this] {
    offerAdvert(false);
    showButtons();
  };
  probe_->run({this, &MissionSkipPopup::showButtons}, {this, onUnreachable});
}

void MissionSkipPopup::showButtons() {
  buttons_->alpha(1);
  buttons_->touchable(true);
}

void MissionSkipPopup::pay(int type) {
  Missions::inst().runSkipFlow(type, {this, &MissionSkipPopup::onPaid});
}

void MissionSkipPopup::onPaid() {
  if (progress_) Missions::inst().skip(*progress_);
  StatisticManager::instance().sendTag("Misson::Echec_mission::passer_la_mission");
  hide();
}

void MissionSkipPopup::hide() {
  Missions::inst().stopSkipFlow();
  FramedPopup::hide();
}

void MissionSkipPopup::onHideCompleteHandler() {
  FramedPopup::onHideCompleteHandler();
  probe_->stop();
  if (progress_ && progress_->progress >= MissionProgressVO::SKIPPED) callback_();
}

}  // namespace quorbel
