#include "credits/gift/DailyRewardPopup.h"

#include <algorithm>

#include "core/Game.h"
#include "core/SoundEnum.h"
#include "core/TextsEnum.h"
#include "credits/gift/DailyRewardVO.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {

constexpr TextStyle PINK{"Inter-SemiBold", 28, 0xED1E79};
constexpr Rectangle ROOM{40, 34, 394, 190};      // of the box, for what lies in it
constexpr double DAY_COMES = 0.35, OPENS = 1.1;  // seconds after the popup
constexpr double SHOWER = 0.3;

// Stars that fly up out of the box and fall beside it.
Emitter fountain(double width) {
  Emitter stars;
  stars.perSecond = 130;
  stars.life[0] = 1.1, stars.life[1] = 0.2;
  stars.width = width * 0.7;
  stars.angle[0] = -1.5708, stars.angle[1] = 0.75;
  stars.speed[0] = 620, stars.speed[1] = 240;
  stars.gravity = 1100;
  stars.startSize[0] = 40, stars.startSize[1] = 16;
  stars.startColor = 0xFFD23F, stars.endColor = 0xFF8FC4;
  return stars;
}

}  // namespace

void DailyRewardPopup::fill(Column& content) {
  content.spring(0.7);
  content.add(paragraph(TextsEnum::DAILY_REWARD_TEXT1, PINK, WIDTH));
  content.spring();
  days_ = content.add(make<RewardProgressBar>());
  content.spring();
  content.add(paragraph(TextsEnum::DAILY_REWARD_TEXT2, PINK, WIDTH));
  content.spring(0.4);

  gift_ = make<TextureButton>(textureNamed("dailyreward_iconBG"));
  gift_->name("Cadeau");
  gift_->addEventListener(BaseButton::CLICK, {this, &DailyRewardPopup::hide});
  stars_ = make<ParticleBurst>(fountain(gift_->width()), textureNamed("star"));
  auto place = make<Sprite>();
  place->addChildren(stars_, gift_);
  stars_->place(gift_->width() / 2, gift_->height() / 2);
  content.add(place);

  items_ = make<RewardIcon>();
  present_ = make<GiftBox>();
  present_->place(ROOM.centre().x - GiftBox::WIDTH / 2, ROOM.bottom() - GiftBox::HEIGHT);
  gift_->addChildren(items_, present_);
}

void DailyRewardPopup::data(Params value) {
  FramedPopup::data(std::move(value));
  const auto vo = _data.get<DailyRewardPtr>("vo");
  if (!vo) return;
  days_->setProgress(vo->day);
  present_->close(vo->day);
  items_->scale(1);
  items_->setReward(vo->rewards);
  items_->scale(std::min(1.0, ROOM.height / items_->height()));
  items_->place(ROOM.centre().x - items_->width() / 2, ROOM.centre().y - items_->height() / 2);
  unpacking_ = make<PopIn>();
  for (int i = 0; i < items_->numChildren(); ++i) unpacking_->add(items_->childAt(i));
}

void DailyRewardPopup::appear() {
  FramedPopup::appear();
  unpacking_->hold();
  days_->awaitToday();
  present_->shiver(OPENS);
  auto& clock = *Stage::current()->clock();
  clock.delayCall({days_.get(), [this] { days_->reachToday(); }}, DAY_COMES);
  opening_ = clock.delayCall({this, &DailyRewardPopup::open}, OPENS);
}

void DailyRewardPopup::open() {
  Game::fxSound().playFx(SoundEnum::BONUS_SELECT_THEME_USED, 0.5);
  present_->open();
  unpacking_->start();
  stars_->start(SHOWER);
  Stage::current()->clock()->add(stars_);
}

void DailyRewardPopup::hide() {
  if (opening_) opening_->cancel();
  stars_->stop(true);
  Stage::current()->clock()->remove(stars_.get());
  FramedPopup::hide();
}

}  // namespace quorbel
