#include "credits/gift/DailyRewardPopup.h"

#include <algorithm>

#include "core/SoundEnum.h"
#include "core/TextsEnum.h"
#include "credits/gift/DailyRewardVO.h"
#include "notes/EnergyNotes.h"
#include "stage/Stage.h"
#include "ui/motion/Verdict.h"

namespace quorbel {

namespace {

constexpr TextStyle PINK{"Inter-SemiBold", 28, 0xED1E79};
constexpr Rectangle ROOM{40, 36, 394, 246};      // of the box, for what lies in it
constexpr Rectangle WINDOW{26, 25, 422, 269};    // of the golden frame
constexpr double LARGE = 1.2;                    // the present
constexpr double DAY_COMES = 0.35, OPENS = 1.1;  // seconds after the popup
constexpr double LINGERS = 0.25, UNPACKS = 0.1;  // the open box; what was in it grows out of it meanwhile
constexpr double PAYS = 0.35;                    // after that has begun
constexpr double STARS = 0.7;                    // they stay below the days

}  // namespace

void DailyRewardPopup::fill(Column& content) {
  hang("dailyreward_bunting");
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
  auto place = make<Sprite>();  // with room behind it for stars
  place->addChild(gift_);
  content.add(place);

  items_ = make<RewardIcon>();
  present_ = make<GiftBox>();
  present_->scale(LARGE);
  present_->place(ROOM.centre().x - LARGE * GiftBox::WIDTH / 2, ROOM.bottom() - LARGE * GiftBox::HEIGHT);
  auto window = make<Sprite>();
  window->touchable(false);
  window->clipRect(WINDOW);
  window->addChild(present_);
  gift_->addChildren(window, items_);
}

void DailyRewardPopup::data(Params value) {
  FramedPopup::data(std::move(value));
  const auto vo = _data.get(VO);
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
  playJingle(SoundEnum::BONUS_SELECT_THEME_USED, 0.5);
  present_->open(LINGERS);
  opening_ = Stage::current()->clock()->delayCall({this, &DailyRewardPopup::unpack}, UNPACKS);
}

void DailyRewardPopup::unpack() {
  unpacking_->start();
  celebrate(*items_, STARS);
  opening_ = Stage::current()->clock()->delayCall({this, &DailyRewardPopup::payOut}, PAYS);
}

// Its credits come into the gauge.
void DailyRewardPopup::payOut() {
  sendNotification(GainShownNote(items_->firstIcon()->bounds(nullptr).centre()));
}

void DailyRewardPopup::hide() {
  if (opening_) opening_->cancel();
  if (items_->firstIcon()) payOut();
  sendNotification(GainShownNote());
  FramedPopup::hide();
}

}  // namespace quorbel
