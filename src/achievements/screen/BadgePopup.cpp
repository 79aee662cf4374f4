#include "achievements/screen/BadgePopup.h"

#include <cmath>

#include "core/Config.h"
#include "core/Constants.h"
#include "core/TextUtils.h"
#include "core/TextsEnum.h"
#include "device/SocialNetwork.h"
#include "player/UserInfo.h"
#include "server/StatisticManager.h"
#include "social/dialogs/ShowNativeFBDialogCommand.h"
#include "stage/Stage.h"
#include "ui/motion/Verdict.h"

namespace quorbel {

namespace {
constexpr double ICON = 1.36, CASE = 290, BAR = 16, LANDS = 0.4;  // the last one in seconds
constexpr double LETTERS = 50, BESIDE_CROSS = 356, DEEPER = 30;   // the title reaches below the cross
constexpr Rectangle RIBBON{44, 8, 242, 48};                       // where one writes on it
constexpr double HANGS = 34;                                      // so much of it lies over the showcase
constexpr double ABOVE = -0.5;             // the floor's edge, in parts of the number on it
constexpr double BELOW_FLOOR = 28;         // the number: as much is free below the text as above
constexpr double SHADOW = 36, LOWER = 10;  // it reaches so far; the light comes from above
constexpr std::uint32_t SHADE = 0x1C0540;
constexpr int WOMAN = 2;
}  // namespace

void BadgePopup::fill(Column& content) {
  shadow_ = panel("golden_light", _bg->width() + 2 * SHADOW, _bg->height() + 2 * SHADOW);
  shadow_->filter(Filter::fill(SHADE));
  shadow_->alpha(0.7);
  title_ = make<Lettering>(BESIDE_CROSS, LETTERS);
  icon_ = make<AchIcon>();
  icon_->scale(ICON);
  content.add(make<Column>(0, DEEPER));
  content.spring(1.2);
  content.add(make<Showcase>(icon_, CASE));
  done_ = content.add(make<Sprite>(), -HANGS);
  const auto ribbon = picture("ach_ribbon");
  const auto text = words("COMPLÉTÉ", styles::LEADING.sized(32), RIBBON.width, RIBBON.height);
  text->place(RIBBON.x, RIBBON.y);
  done_->addChildren(ribbon, text);
  landing_ = make<PopIn>();
  landing_->addHero(done_);  // a leap, not a fall: the badge and words are close to it
  content.spring();
  description_ = content.add(paragraph("", styles::TEXT.sized(32), WIDTH));
  quip_ = content.add(paragraph("", styles::HINT, WIDTH), 8);
  content.spring();
  percent_ = content.add(words("", styles::CAPTION.white(), WIDTH, 36), BELOW_FLOOR);
  progress_ = content.add(make<ProgressBar>(ProgressBar::GOLDEN), 4);
  progress_->setSize(WIDTH, BAR);
  share_ = content.add(mainButton("Partager", 320, {this, &BadgePopup::share}, 96), 4);
  content.spring(0.4);
}

void BadgePopup::addChildren() {
  FramedPopup::addChildren();
  _item->addChild(title_);
  _item->addChildAt(shadow_, 0);
}

void BadgePopup::layout() {
  FramedPopup::layout();
  centreOnFrame(*title_);
  title_->y(_closeButton->y() + (_closeButton->height() - title_->height()) / 2);
  shadow_->place(_bg->x() - SHADOW, _bg->y() - SHADOW + LOWER);
}

void BadgePopup::data(Params value) {
  FramedPopup::data(std::move(value));
  const auto badge = _data.get(VO);
  if (!badge) return;
  icon_->show(*badge);
  title_->text(badge->title());
  description_->text(badge->description);
  quip_->text(badge->quip);
  percent_->text(std::to_string(std::lround(badge->percent * 100)) + "\u00A0%");
  percent_->visible(!badge->isReached());
  done_->visible(badge->isReached());
  progress_->progress(badge->percent);
  progress_->visible(!badge->isReached());
  share_->visible(badge->isReached() && SocialNetwork::inst().isSupported());
  if (badge->isReached())
    standing(share_);
  else
    standing(percent_, ABOVE);
  arrange();
}

void BadgePopup::appear() {
  FramedPopup::appear();
  const auto badge = _data.get(VO);
  if (!badge || !badge->isReached()) return;
  landing_->hold();
  const auto land = [this] {
    landing_->start();
    if (icon_->stage()) celebrate(*icon_, 1.4);
  };
  Stage::current()->clock()->delayCall({this, land}, LANDS);
}

void BadgePopup::share() {
  StatisticManager::instance().sendClick("Partage::Reseaux_sociaux::Badges::Facebook");
  const auto& player = *UserInfo::instance();
  const char* whom =
      player.gender() == WOMAN ? TextsEnum::SHARE_MESSAGE_FEMALE : TextsEnum::SHARE_MESSAGE_MALE;
  // The name last: it may hold anything.
  const std::string message = TextUtils::filled(TextUtils::filled(TextsEnum::SHARE_MESSAGE, "[GENDER]", whom),
                                                "[NAME]", player.surname());
  runCommand<ShowNativeFBDialogCommand>(
      FBDialogEnum::FEED,
      Value::Map{
          {"name", message}, {"link", Config::appLink()}, {"picture", Constants::APPLICATION_PICTURE_URL()}},
      Callback<const Value&>{this, &BadgePopup::onShared});
}

void BadgePopup::onShared(const Value& result) {
  ShowNativeFBDialogCommand::offerLogin(result, TextsEnum::FB_LOGIN_FAIL);
}

}  // namespace quorbel
